/*
 * Treats the engine's status and its auto and skip flags as the source of truth for the scene's
 * menu. Click handlers write to the engine or start the menu's animation, and each late update
 * copies the engine's state onto the controls, the backlog and the two toggles. Opening and
 * closing the menu bypass that copying and swap the nodes directly.
 */
namespace Pellox.Scenario;

/// <summary>The menu of a scene. Its buttons and what else lies over the picture follow the engine's state.</summary>
public sealed class CustomScenarioMainGame : Component
{
    public StoryEngine engine = null!;
    public CustomAdvBacklogManager backlog = null!;

    /// <summary>What shows only in the default status.</summary>
    public List<Node> controls = [];

    public Tween menuAnimation = null!;
    public CommonPushButton openButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton visibleButton = null!;
    public CommonPushButton autoButton = null!;
    public CommonPushButton fastButton = null!;
    public CommonPushButton logButton = null!;
    public CommonPushButton skipButton = null!;

    public void ResetMenuButton() => engine.IsAuto = engine.IsSkip = false;

    /// <summary>
    /// In the backlog the key clicks the backlog's own button; otherwise it clicks the open button
    /// if that is showing, else the close button. While the closing animation still runs, that is
    /// the close button.
    /// </summary>
    public void OnBackKey() =>
        (engine.Status == StoryStatus.Backlog ? backlog.button : openButton.Node.ActiveSelf ? openButton : closeButton).Click();

    protected override void OnCreated()
    {
        openButton.OnClickUp.AddListener(OpenMenu);
        closeButton.OnClickUp.AddListener(CloseMenu);
        // The menu is hidden only when the backward animation has arrived at its start; hiding it
        // already in CloseMenu would take the animated node away before it had played.
        menuAnimation.Rewound.AddListener(() => ShowMenu(false));
        autoButton.OnClickUp.AddListener(() => engine.IsAuto = !engine.IsAuto);
        fastButton.OnClickUp.AddListener(() => engine.IsSkip = !engine.IsSkip);
        logButton.OnClickUp.AddListener(() => engine.Status = StoryStatus.Backlog);
        visibleButton.OnClickUp.AddListener(HideMenuAndMessage);
        Broker.Default.Subscribe<AdvCommandDisableFastSkip>(_ => engine.IsSkip = false).AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        foreach (var control in controls)
            control.SetActive(engine.Status == StoryStatus.Default);
        backlog.Node.SetActive(engine.Status == StoryStatus.Backlog);
        if (autoButton.IsOn != engine.IsAuto)
            autoButton.IsOn = engine.IsAuto;
        if (fastButton.IsOn != engine.IsSkip)
            fastButton.IsOn = engine.IsSkip;
    }

    void OpenMenu()
    {
        ShowMenu(true);
        menuAnimation.PlayAnimation();
    }

    void CloseMenu()
    {
        ResetMenuButton();
        menuAnimation.PlayBackward();
    }

    void ShowMenu(bool isOpen)
    {
        menuAnimation.Node.SetActive(isOpen);
        closeButton.Node.SetActive(isOpen);
        openButton.Node.SetActive(!isOpen);
    }

    void HideMenuAndMessage()
    {
        ResetMenuButton();
        engine.Status = StoryStatus.HideMessageWindow;
    }
}
