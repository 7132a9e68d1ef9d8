namespace Korvane.Town.Battle;

/// <summary>The log of a battle: its last lines always in view, and all of it in a panel that opens.</summary>
public sealed class BattleLog : Component
{
    public List<LogButton> buttons = [];
    public DetailLogList detailLogList = null!;
    public SimpleLogList? simpleLogList;

    /// <summary>Brings the panel in; its object is hidden while the log is closed.</summary>
    public Tween logAnimation = null!;

    /// <summary>With this, an empty log says so instead of opening.</summary>
    public string nonLogLocalizationKey = "";

    public bool IsOpen { get; private set; }
    public bool IsPlayingAnimation => logAnimation.IsMoving;

    public void Initialize()
    {
        foreach (var button in buttons)
            button.Button.OnClickUp.AddListener(() => Refresh(!IsOpen));
        logAnimation.Rewound.AddListener(() =>
        {
            logAnimation.Node.SetActive(false);
            Broker.Default.Publish(new ClosedLog());
        });
    }

    public void Push(LogCell.Parameter parameter)
    {
        simpleLogList?.PushLog(parameter);
        detailLogList.PushLog(parameter);
    }

    public void Clear()
    {
        simpleLogList?.Clear();
        detailLogList.Clear();
    }

    public void Refresh(bool isOpen)
    {
        if (isOpen && nonLogLocalizationKey != "" && !detailLogList.HasAnyLog)
        {
            this.ShowLocalizedToast(nonLogLocalizationKey);
            return;
        }
        IsOpen = isOpen;
        simpleLogList?.Node.IsConcealed = isOpen;
        buttons.ForEach(button => button.ChangeIcon(isOpen));
        if (isOpen)
        {
            logAnimation.Node.SetActive(true);
            logAnimation.PlayAnimation();
            Broker.Default.Publish(new OpenLog());
        }
        else
        {
            logAnimation.PlayBackward();
            Broker.Default.Publish(new CloseLog());
        }
        TakeBackKey(isOpen);
    }

    public void Close()
    {
        if (IsOpen)
            Refresh(isOpen: false);
    }

    // A log that was left open on a hidden screen must not swallow the key.
    protected override void OnEnabled() => TakeBackKey(IsOpen);

    protected override void OnDisabled() => TakeBackKey(false);

    void TakeBackKey(bool takes) => this.TakeBackKey(takes, () =>
    {
        UISounds.Play(SeType.Cancel);
        Refresh(isOpen: false);
    });
}
