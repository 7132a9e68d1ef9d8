/*
 * Carries a window through opening, opened, closing and closed. StartOpening and Close set
 * DialogState, block taps and set the tween going; the tween's Done and Rewound events then lead
 * to FinishOpening and FinishClosing, which check that state, lift the block and raise onOpened or
 * onClosed. Clicks pass through Answer to OnClickDialogButton, which raises onClickButton and may
 * close the window. Subclasses call StartOpening and fill the texts and answers with Set.
 */
namespace Pellox.Common;

/// <summary>A window with a title and typed answers. It is unseen until it is opened, and blocks taps while it rises or sinks.</summary>
public abstract class CommonDialogBase : Component
{
    public Tween tweenAnimation = null!;
    public Node? contentsArea;
    public Node? titlePlate;
    public Text? titleText;
    public Icon? titleIcon;
    public Text? subTitleText;
    public Node? buttonRow;
    [Below] public List<CommonDialogButton> buttons = [];
    public bool isPlayCloseSeWhenClickBackButton = true;

    public readonly LayoutEvent onOpened = new();
    public readonly LayoutEvent onClosed = new();
    public readonly LayoutEvent<ButtonType> onClickButton = new();

    IDisposable? pendingStart;

    public LayoutEvent OnOpened => onOpened;
    public LayoutEvent OnClosed => onClosed;
    public LayoutEvent<ButtonType> OnClickButton => onClickButton;

    public string? OpenSeName { get; set; }
    public string? CloseSeName { get; set; }

    /// <summary>The two kinds of back button close the window by themselves.</summary>
    public bool IsClickBackButtonAutoClose { get; set; } = true;

    public DialogState DialogState { get; private set; }
    public bool IsAnimating => DialogState is DialogState.PlayOpenAnimation or DialogState.PlayCloseAnimation;

    public void Close(bool isPlayCloseSe = true)
    {
        // A second call would play the sound again and restart the closing.
        if (DialogState is DialogState.Closed or DialogState.PlayCloseAnimation)
            return;
        DialogState = DialogState.PlayCloseAnimation;
        ComponentLocator.Get<TapBlocker>().Block(this);
        // If the opening has not moved yet there is nothing to play backward, so the closing is
        // finished by a deferred step, which also cancels the waiting start.
        if (tweenAnimation.Tweener.Elapsed > 0)
            tweenAnimation.PlayBackward();
        else
            Defer(FinishClosing);
        if (isPlayCloseSe)
            UISounds.Play(CloseSeName);
    }

    public void Set(ParametersBase parameters)
    {
        titleText?.Markup = !parameters.UseBuiltinTitleText;
        // Null keeps the present title, while an empty one hides the title with its plate.
        if (parameters.Title is { } title)
            SetTitle(title);
        if (parameters.SubTitle is { } subTitle)
            SetSubTitle(subTitle);
        SetButtons(parameters.ButtonParameters);
    }

    public void SetTitle(string? title) => ShowOrHide(titleText, titlePlate, title);

    public void SetSubTitle(string? subTitle) => ShowOrHide(subTitleText, null, subTitle);

    /// <summary>Shows exactly these answers; none at all changes nothing.</summary>
    public void SetButtons(ButtonParameters[]? parameters)
    {
        foreach (var button in parameters is [_, ..] ? buttons : [])
        {
            var wanted = Array.Find(parameters!, each => each.ButtonType == button.ButtonType);
            button.Node.SetActive(wanted is not null);
            button.Set(wanted?.LabelName);
        }
        // Measured last, when the right answers are shown.
        MakeRoomForAnswers();
    }

    public CommonDialogButton? GetCommonDialogButton(ButtonType type) => buttons.Find(button => button.ButtonType == type);

    public void SetButtonInteractableColorByType(ButtonType type, bool interactableColor) =>
        GetCommonDialogButton(type)?.SetButtonInteractableColor(interactableColor);

    public void SetSe(string? openSe, string? closeSe) => (OpenSeName, CloseSeName) = (openSe, closeSe);

    public void OnClickDialogButton(ButtonType type, bool isPlayCloseSe = true)
    {
        onClickButton.Invoke(type);
        // Checked after the listeners have run, so one of them can still switch the automatic
        // closing off. If one has called Close itself, this second call returns at once.
        if (IsClickBackButtonAutoClose && type is ButtonType.Back or ButtonType.RevarseBack)
            Close(isPlayCloseSe);
    }

    protected void StartOpening()
    {
        DialogState = DialogState.PlayOpenAnimation;
        Node.SetActive(true);
        Node.IsConcealed = false;
        ComponentLocator.Get<TapBlocker>().Block(this);
        tweenAnimation.Rewind();
        // The frame that fills the window may be long, and would swallow the motion.
        Defer(tweenAnimation.PlayAnimation);
        UISounds.Play(OpenSeName);
    }

    protected override void OnCreated()
    {
        // A window that was opened before its creation stays visible, because StartOpening has
        // already changed the state.
        Node.IsConcealed = DialogState == DialogState.Closed;
        tweenAnimation.Done.AddListener(FinishOpening);
        tweenAnimation.Rewound.AddListener(FinishClosing);
        // The buttons of a window nested in this one are left to that window.
        foreach (var button in buttons.Where(button => button.Node.GetAbove<CommonDialogBase>() == this))
            button.Button.OnClickUp.AddListener(() => Answer(button.ButtonType));
    }

    // Every frame, since screens also show and hide answers by themselves.
    protected override void OnLateUpdate()
    {
        if (buttonRow?.Get<Flow>() is not { Place: Stand.Answers })
            return;
        // Only answers placed directly in the row count. With one shown it takes the state
        // "alone"; with two, none does.
        var shown = 0;
        foreach (var button in buttons)
            shown += button.Node.Parent == buttonRow && button.Node.ActiveSelf ? 1 : 0;
        foreach (var button in buttons)
            button.Node.SetState("alone", shown == 1 && button.Node.Parent == buttonRow);
    }

    static void ShowOrHide(Text? text, Node? holder, string? value)
    {
        text?.Value = value ?? "";
        (holder ?? text?.Node)?.SetActive(!string.IsNullOrEmpty(value));
    }

    // Error dialogs lie above the tap blocker, so a second click could reach one that is already sinking.
    void Answer(ButtonType type)
    {
        if (!IsAnimating)
            OnClickDialogButton(type, isPlayCloseSeWhenClickBackButton);
    }

    void MakeRoomForAnswers()
    {
        // The window only grows: at width 600, answers measuring 640 with insets of 20 on both
        // sides make it 680. A window without a set width is left alone.
        if (buttonRow is { Rect: var row } && Node.Rect.Width is { } width)
            Node.Rect.Width = float.MaxNumber(width, buttonRow.Get<Flow>()!.Measure(float.NaN).X + (row.Left ?? 0) + (row.Right ?? 0));
    }

    void Defer(Action step)
    {
        tweenAnimation.StopAnimation();
        pendingStart?.Dispose();
        // The unscaled clock lets the step run while the game's time stands still.
        pendingStart = Timers.After(0, step, Clock.Unscaled).AddTo(this);
    }

    void FinishOpening()
    {
        if (DialogState != DialogState.PlayOpenAnimation)
            return;
        DialogState = DialogState.Opened;
        ComponentLocator.Get<TapBlocker>().Unblock(this);
        onOpened.Invoke();
    }

    void FinishClosing()
    {
        // Lets a rewind during opening pass without effect, as StartOpening rewinds the tween
        // itself.
        if (DialogState != DialogState.PlayCloseAnimation)
            return;
        DialogState = DialogState.Closed;
        ComponentLocator.Get<TapBlocker>().Unblock(this);
        Node.SetActive(false);
        // Raised last, so that a listener may open the window again without this method hiding it
        // afterwards.
        onClosed.Invoke();
    }
}
