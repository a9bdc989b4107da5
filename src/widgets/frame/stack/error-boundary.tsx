import { Component, type ReactNode } from 'react'

interface ErrorBoundaryProps {
  /** The page's own bar, with its way back, is gone with it. */
  onBack?: () => void
  children: ReactNode
}

/** Keeps a fault in one page from blanking the whole app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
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
        {this.props.onBack && (
          <button
            type="button"
            className="mx-auto mt-2 block p-3 text-link"
            onClick={this.props.onBack}
          >
            返回
          </button>
        )}
      </div>
    )
  }
}
