namespace Pellox.Common;

public sealed partial class CommonPushButton : IPressHandler, IHoverHandler
{
    static CommonPushButton? workingInstance;

    readonly RoutineSlot autoCancel = new();
    bool isPointedAt;
    bool wasPressedAtRest;

    /// <summary>Whether any button is being held.</summary>
    public static bool IsWorking => workingInstance is { IsActiveAndEnabled: true };

    public bool IsPressed => workingInstance == this;

    /// <summary>Whether a pointer could press it right now: its middle is on the screen, and nothing lies over it.</summary>
    public bool IsReachable => IsActiveAndEnabled && Node.Rect.CanvasBounds.Center is var middle && Display.Bounds.Contains(middle)
        && PointerEvents.Pick(middle)?.IsAtOrBelow(Node) == true;

    static bool AreViewsChanging => ComponentLocator.GetOrNull<ViewDirector>() is { IsIdle: false };

    static CommonPushButton() => MainLoop.Resetting += () => workingInstance = null;

    /// <summary>For what comes over the screen by itself: a button that is being held would act from beneath it.</summary>
    public static void CancelPress() => workingInstance?.ClearWorkingInstance();

    public bool Contains(Pointer pointer) => Node.Rect.Contains(pointer.Position);

    /// <summary>Cancels its press, if it is being held.</summary>
    public void ClearWorkingInstance()
    {
        if (EndPress())
            Raise(onClickCancel);
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!IsInteractable || IsWorking || (once && DoubleClick.GoesOn(pointer.Position)))
            return;
        (workingInstance, wasPressedAtRest) = (this, !AreViewsChanging);
        ShowPointer();
        if (isExclusiveTouch)
            ComponentLocator.GetOrNull<TapBlocker>()?.Block(this);
        if (!IsDisableVibrate)
            VibrateUtils.Execute(VibrateType.Weak);
        Raise(onClickDown);
        if (IsPressed)
            autoCancel.Start(this, CancelOnceNothingIsHeld());
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!IsPressed)
            return;
        // Asked first: the pressed look has moved the button, and the player aimed at what they saw.
        var isInside = Contains(pointer);
        EndPress();
        if (pointer.IsDragging)
            return;
        // An answer may have opened a view since the press, and the click would act on a screen that is being left.
        var isOvertaken = wasPressedAtRest && AreViewsChanging;
        if (!pointer.IsCancelled && !isOvertaken && (isInside || Contains(pointer)))
        {
            DoubleClick.Begin(pointer.PressPosition, pointer.PressTime);
            Click();
        }
        else
            Raise(onClickCancel);
    }

    public void OnPointerEnter(Pointer pointer) => SetPointedAt(true);

    public void OnPointerExit(Pointer pointer) => SetPointedAt(false);

    protected override void OnApplicationPause(bool isPaused)
    {
        if (isPaused)
            ClearWorkingInstance();
    }

    protected override void OnDisabled()
    {
        EndPress();
        SetPointedAt(false);
    }

    void Raise(LayoutEvent raised)
    {
        Raising?.Invoke(this, raised);
        raised.Invoke();
    }

    IEnumerator CancelOnceNothingIsHeld()
    {
        do
            yield return null;
        while (Input.AnyHeld);
        ClearWorkingInstance();
    }

    bool EndPress()
    {
        if (!IsPressed)
            return false;
        workingInstance = null;
        autoCancel.Stop();
        ComponentLocator.GetOrNull<TapBlocker>()?.Unblock(this);
        ShowPointer();
        return true;
    }

    void SetPointedAt(bool value)
    {
        isPointedAt = value;
        ShowPointer();
    }

    // What is grey, locked or on keeps that look under the pointer, so no layout has to rank its states.
    void ShowPointer()
    {
        var answers = isInteractable && !isOn && !IsLocked && !Node.HasState(States.Grey);
        Node.SetState(States.Hover, answers && isPointedAt && !IsPressed);
        Node.SetState(States.Pressed, answers && IsPressed);
    }
}
