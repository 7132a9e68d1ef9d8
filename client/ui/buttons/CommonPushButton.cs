namespace Pellox.Common;

/// <summary>
/// The one button of the game. Only one can be held at a time, and a click is a release inside it without a drag in between. It has no
/// looks of its own: it switches the states hover, pressed, grey, locked and on, and its layout says how those look.
/// </summary>
public sealed partial class CommonPushButton : Component
{
    [Below] public Text? label;

    /// <summary>Shown while it is on. Outside a group, either of these makes it a toggle.</summary>
    public Node? onObject;

    public Node? offObject;

    /// <summary>Makes a toggle of a button that shows being on by its state alone.</summary>
    public bool toggles;

    public bool isOn;
    public SeType sound = SeType.Select;
    public string seCueName = "";
    public bool isDisableSe;

    /// <summary>While it is held, nothing else can be touched.</summary>
    public bool isExclusiveTouch = true;

    /// <summary>A double click counts once, as suits what pays, uses up, keeps or gives away.</summary>
    public bool once;

    public readonly LayoutEvent onClickDown = new();
    public readonly LayoutEvent onClickUp = new();
    public readonly LayoutEvent onClickCancel = new();
    public readonly LayoutEvent onObjectEvent = new();
    public readonly LayoutEvent offObjectEvent = new();

    bool isInteractable = true;

    /// <summary>Any button is about to raise this one of its three events.</summary>
    public static event Action<CommonPushButton, LayoutEvent>? Raising;

    public LayoutEvent OnClickDown => onClickDown;
    public LayoutEvent OnClickUp => onClickUp;
    public LayoutEvent OnClickCancel => onClickCancel;

    public CommonPushButtonGroup? Group { get; internal set; }

    /// <summary>Its number in its group.</summary>
    public int Index { get; set; }

    /// <summary>A click selects it in its group.</summary>
    public bool IsNotifyChanged { get; set; } = true;

    public bool IsDisableVibrate { get; set; }
    public bool IsDisableSe { get => isDisableSe; set => isDisableSe = value; }
    public string SeName { get => seCueName is "" ? sound.ToCueName() : seCueName; set => seCueName = value; }

    public Text? Text => label;
    public string LabelText { get => label?.Value ?? ""; set => label?.Value = value; }

    /// <summary>Off, it is grey and deaf. A button that should say what is missing stays on and takes <see cref="SetColor"/>.</summary>
    public bool IsInteractable
    {
        get => isInteractable && CanvasGroup.AllowsInput(Node);
        set
        {
            isInteractable = value;
            if (!value)
                EndPress();
            SetColor(value);
        }
    }

    /// <summary>Only a look, like grey: it still takes the press, to say what opens it.</summary>
    public bool IsLocked { get => Node.HasState(States.Locked); set => Show(States.Locked, value); }

    public bool IsOn { get => isOn; set => SetStateOn(value); }

    bool IsToggle => Group is null && (toggles || onObject is not null || offObject is not null);

    /// <summary>False greys it, whether or not it can be pressed.</summary>
    public void SetColor(bool interactableColor) => Show(States.Grey, !interactableColor);

    public void SetStateOn(bool isOn, bool isIgnoreEvent = false)
    {
        this.isOn = isOn;
        UpdateButtonState(isIgnoreEvent);
    }

    public void ToggleUpdateButtonState() => SetStateOn(!isOn);

    public void UpdateButtonState(bool ignoreEvent = false)
    {
        onObject?.SetActive(isOn);
        offObject?.SetActive(!isOn);
        Show(States.On, isOn);
        if (ignoreEvent)
            return;
        if (isOn)
            onObjectEvent.Invoke();
        // The first listener may have switched it off again.
        if (!isOn)
            offObjectEvent.Invoke();
    }

    public void PlaySe() => UISounds.Play(SeName);

    /// <summary>Does what a click does, for keys that stand for this button.</summary>
    public void Click()
    {
        if (!IsInteractable)
            return;
        Raising?.Invoke(this, onClickUp);
        if (IsToggle)
            ToggleUpdateButtonState();
        if (IsNotifyChanged)
            Group?.UpdateSelectButton(this);
        onClickUp.Invoke();
        if (!isDisableSe)
            PlaySe();
    }

    protected override void OnCreated()
    {
        if (IsToggle || isOn)
            UpdateButtonState(ignoreEvent: !IsToggle);
    }

    void Show(string state, bool holds)
    {
        Node.SetState(state, holds);
        ShowPointer();
    }
}
