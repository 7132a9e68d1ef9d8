namespace Thandry.Services.View;

public enum ViewState
{
    Initial = 0,
    Loading = 1,
    Active = 2,
    Paused = 3,
    Terminated = 4,

    /// <summary>An enter, resume, pause or exit animation is playing.</summary>
    Animated = 5,
}

public enum ViewOperationType
{
    /// <summary>Not resolved yet, or the stack does not change.</summary>
    Prepare = 0,
    PushEnter = 1,
    PopResume = 2,

    /// <summary>The stack becomes empty, and there is no home view to take its place.</summary>
    PopEmpty = 3,
}

/// <summary>A screen as the director drives it. The director sets the state before each call; the view moves it on by itself.</summary>
public interface IView
{
    ViewState State { get; set; }
    string Name { get; }
    Properties Properties { get; set; }
    bool IsNeedsLoad { get; }

    /// <summary>It is being resumed after its layers were unloaded and loaded again.</summary>
    bool IsRestore { get; set; }

    /// <summary>It lives beside the stack instead of on it.</summary>
    bool IsResident { get; }

    /// <summary>Drops the layers while the view lies deep in the stack.</summary>
    void Unload();

    void OnLoadStart();
    bool HasContentLoaded();

    /// <summary>Asked once a frame while it loads.</summary>
    bool HasLoaded();

    void OnEnter();
    void OnWait();
    void OnExit();
    void OnTerminate();
    void OnResume();
    void OnPause(IView toView);
    void OnTransitionEnter(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation);
    void OnTransitionExit(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation);
    void SetVisibled(bool isVisibled);
    void AddToDirector(ViewDirector director);
}
