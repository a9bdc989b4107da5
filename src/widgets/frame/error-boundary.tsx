import { Component, type ReactNode } from 'react'

/** Keeps a fault in one page from blanking the whole app. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    if (!this.state.failed) return this.props.children
    return (
      <div className="m-auto p-8 text-center text-hint">
        页面出错了，
        <button
          type="button"
          className="text-link"
          onClick={() => this.setState({ failed: false })}
        >
          请重试
        </button>
        ！
      </div>
    )
  }
}
