package app.agency.alipay;

import com.alipay.sdk.app.PayTask;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;

@CapacitorPlugin(name = "Alipay")
public class AlipayPlugin extends Plugin {

    @PluginMethod
    public void pay(PluginCall call) {
        // It takes as long as the user does, and all plugins share the thread of this call.
        new Thread(() -> {
            JSObject answer = new JSObject();
            new PayTask(getActivity()).payV2(call.getString("order"), true).forEach(answer::put);
            call.resolve(answer);
        }).start();
    }
}
