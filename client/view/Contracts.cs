namespace Thandry.Services.View;

/// <summary>The screen's own component on the object of a layer.</summary>
public interface IViewLayer
{
    IView? IView { get; set; }
    Layer Layer { get; set; }

    /// <summary>The view does not enter while one of its layers answers false.</summary>
    bool HasLoaded();
}

/// <summary>Loads what a whole view needs before it may enter.</summary>
public interface IContentLoader
{
    void OnLoadStart(IView view);
    bool HasLoaded(IView view);
    void OnFinished(IView view);
}

/// <summary>A component inside a layer that must load something before the view may enter.</summary>
public interface ILayerContentLoader
{
    void OnLoadStart(Layer layer);
    bool HasLoaded();
    void OnFinished();
}

/// <summary>The director as a <see cref="Location"/> sees it.</summary>
public interface ILocationDirector
{
    IReadOnlyList<IView> Views { get; }

    void Begin();
    void Commit();
    void Push(IView view);
    void Pop(int toDepth);
}

/// <summary>The director as a <see cref="ViewTransition"/> sees it.</summary>
public interface IViewTransitionDirector
{
    IView? HomeView { get; }
    IView EmptyView { get; }
    IReadOnlyList<IView> Views { get; }
}

public interface IViewFactory
{
    /// <summary>A new view with an empty bag, whatever the name.</summary>
    IView Create(string name);
}
