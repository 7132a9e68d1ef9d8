namespace Pellox.Common;

/// <summary>Makes the buttons below it a radio group. The selected one is on and cannot be pressed again.</summary>
public sealed class CommonPushButtonGroup : Component
{
    [Below] public List<CommonPushButton> buttons = [];
    public CommonPushButton? firstSelectButtonOnStart;
    public readonly LayoutEvent<CommonPushButton> onUpdateSelectButton = new();
    public readonly LayoutEvent<CommonPushButton> onValueChanged = new();

    bool isInitialized;

    public IReadOnlyList<CommonPushButton> Buttons => buttons;
    public CommonPushButton? SelectButton { get; private set; }

    /// <summary>Raised on each change of the selection, whether a click or code made it.</summary>
    public LayoutEvent<CommonPushButton> OnUpdateSelectButton => onUpdateSelectButton;

    /// <summary>Raised just before that, unless the button was on already.</summary>
    public LayoutEvent<CommonPushButton> OnValueChanged => onValueChanged;

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        Enlist(buttons, firstIndex: 0);
    }

    public void AddButtons(IReadOnlyList<CommonPushButton> added)
    {
        Initialize();
        Enlist(added, buttons.Count == 0 ? 0 : buttons.Max(button => button.Index) + 1);
        buttons.AddRange(added);
    }

    /// <summary>Selects by the place in <see cref="Buttons"/>; a place without a button changes nothing.</summary>
    public void SelectedIndex(int index)
    {
        if (buttons.ElementAtOrDefault(index) is { } button)
            UpdateSelectButton(button);
    }

    /// <summary>None clears the selection, and raises no event.</summary>
    public void UpdateSelectButton(CommonPushButton? button)
    {
        Initialize();
        if (button == SelectButton || (button is not null && !buttons.Contains(button)))
            return;
        SelectButton.OrNull()?.IsInteractable = true;
        button?.IsInteractable = false;
        button?.SetColor(true);
        SelectButton = button;

        var wasOn = button is { IsOn: true };
        foreach (var member in buttons.FindAll(member => member.IsAlive() && member.IsOn != (member == button)))
            member.IsOn = member == button;
        if (button is null)
            return;
        if (!wasOn)
            onValueChanged.Invoke(button);
        onUpdateSelectButton.Invoke(button);
    }

    public void OnFirstSelectButton() => UpdateSelectButton(firstSelectButtonOnStart ?? SelectButton);

    protected override void OnCreated() => Initialize();

    // What a screen has restored before the first frame must not be overruled.
    protected override void OnStart()
    {
        if (SelectButton is null)
            OnFirstSelectButton();
    }

    void Enlist(IReadOnlyList<CommonPushButton> members, int firstIndex)
    {
        for (var i = 0; i < members.Count; i++)
            (members[i].Group, members[i].Index) = (this, firstIndex + i);
    }
}
