namespace Thandry.Services.View;

/// <summary>A message that a view sends once for each of its layers, with that layer as its publisher.</summary>
public interface ILayerMessage
{
    Component? Publisher { get; set; }
    BaseView? View { get; }
}

// Once for each step of a view.
public readonly record struct ViewLoadStart(BaseView View);
public readonly record struct ViewEnter(BaseView View);
public readonly record struct ViewExit(BaseView View);
public readonly record struct ViewResume(BaseView View);
public readonly record struct ViewReady(BaseView View);
public readonly record struct ViewPause(BaseView View);
public readonly record struct ViewTerminate(BaseView View);

// Once for each of its layers.
public record struct LayerEnter(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct LayerReady(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct LayerExit(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct LayerResume(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct LayerPause(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct LayerRestore(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct FinishEnterAnimation(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct DelayFinishEnterAnimation(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct FinishResumeAnimation(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct FinishExitAnimation(BaseView View, Component? Publisher = null) : ILayerMessage;
public record struct FinishPauseAnimation(BaseView View, Component? Publisher = null) : ILayerMessage;

/// <summary>To the layers of the view that has come back: <paramref name="View"/> has closed with this answer.</summary>
public record struct LayerResumeFrom(BaseView? View, Properties? Properties, Component? Publisher = null) : ILayerMessage;

// From the view that is left, and again for every layer of every resident view: compare the id to act once.
public record struct TransitionEnter(int Id, BaseView? View, BaseView? ToView, ViewOperationType OperationType, Component? Publisher = null)
    : ILayerMessage;
public record struct TransitionExit(int Id, BaseView? View, BaseView? ToView, ViewOperationType OperationType, Component? Publisher = null)
    : ILayerMessage;
