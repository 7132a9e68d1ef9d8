namespace Korvane.Common.Help;

/// <summary>A bar that folds its contents open and shut. It holds the state "open".</summary>
public sealed class AccordionMenuBar : Component
{
    public CommonPushButton button = null!;
    public Text titleText = null!;
    public Node contents = null!;

    /// <summary>Turns the arrow as it opens.</summary>
    public Tween turn = null!;

    public bool isOpen;

    /// <summary>The player has folded it, either way.</summary>
    public LayoutEvent OnClick { get; } = new();

    public void Setup(string title)
    {
        titleText.Set(title);
        Show(isAnimation: false);
    }

    public void ImmediateOpen()
    {
        isOpen = true;
        Show(isAnimation: false);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        isOpen = !isOpen;
        Show(isAnimation: true);
        OnClick.Invoke();
    });

    void Show(bool isAnimation)
    {
        Node.SetState("open", isOpen);
        contents.SetActive(isOpen);
        if (isAnimation)
            turn.PlayToward(isOpen);
        else if (isOpen)
            turn.SkipAnimation();
        else
            turn.Rewind();
    }
}
