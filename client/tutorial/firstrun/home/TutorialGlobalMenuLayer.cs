/*
 * Shows and hides the first day's menu as messages tell it. RootCanvasGroupFade brings it up with
 * fresh player details, and ViewEnter puts it away again. The member button publishes
 * OpenPreparationListMessage, which switches on the list whose deck button leads to the party
 * select screen. The produce button sets the step and goes to the stage itself.
 */
namespace Korvane.Tutorial;

/// <summary>The Town's menu as a newcomer first sees it. It shows at home alone, and only the door that is pointed at opens.</summary>
public sealed class TutorialGlobalMenuLayer : ViewLayer
{
    public Node root = null!;
    public Tween rootFader = null!;
    public TutorialSwitchMenuButtons switchMenuButtons = null!;
    public CommonPushButton menu = null!;
    public CommonPushButton produce = null!;
    public CommonPushButton member = null!;
    public Text sceneText = null!;
    public TutorialPlayerInfo playerInfo = null!;

    protected override void InitializeOnce()
    {
        menu.OnClickUp.AddListener(() => switchMenuButtons.DoSwitch(menu.IsOn, isHome: true));
        member.OnClickUp.AddListener(() => Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: true)));
        produce.OnClickUp.AddListener(GoToStage);
        sceneText.Set(TutorialUtility.FirstStage.Name);
        Broker.Default.Subscribe<RootCanvasGroupFade>(message => Fade(message.IsActive)).AddTo(this);
        Broker.Default.Subscribe<ViewEnter>(message => Follow(message.View)).AddTo(this);
    }

    void Fade(bool isActive)
    {
        // Follow leaves the root switched off, so it has to come on before the fade can be seen.
        root.SetActive(true);
        switchMenuButtons.DoSwitch(menu.IsOn, isHome: true);
        playerInfo.Refresh();
        rootFader.PlayToward(end: isActive);
    }

    void Follow(IView entered)
    {
        // Popups and resident views leave the menu as it is. The entry of another view hides it
        // until the next fade message, which home publishes whenever it resumes.
        if (entered is PopupView or ResidentView)
            return;

        Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: false));
        // Turned off here because Fade reads menu.IsOn: when the menu comes back, its buttons show
        // without the backdrop.
        menu.SetStateOn(false);
        switchMenuButtons.DoSwitch(isOn: false, isHome: false);
        rootFader.Rewind();
        root.SetActive(false);
    }

    static void GoToStage()
    {
        // Checked before the step is touched, or a click during a change of views could leave the
        // step at Produce without the screen that belongs to it.
        if (!ViewDirector.IsIdle)
            return;

        TutorialManager.Current.SetStep(TutorialStepType.Produce);
        ViewDirector.Replace(0, "TutorialProduce");
    }
}

public sealed class TutorialPlayerInfo : Component
{
    public Text playerName = null!;
    public Text totalPower = null!;
    public Text rank = null!;
    public ProfileThumbnail profileThumbnail = null!;

    public void Refresh()
    {
        playerName.Value = TutorialManager.Current.CurrentTutorialPlayerName ?? "";
        rank.Set(1);
        // Without a produce deck the power shows as 0. The rank above is fixed at 1 and is not
        // read from player data.
        totalPower.Set(EntityRepository.Get<DeckEntity>().ProduceDeck?.TotalBattlePoint ?? 0);
        profileThumbnail.SetupMyIcon(GameMode.stage, isEnableSkinMode: false);
        profileThumbnail.SetupMyIconFrame();
    }
}

/// <summary>Behind the Troupe door. Of its cards only that of the casts leads anywhere yet.</summary>
[CreatedAtLoad]
public sealed class TutorialPreparationList : Component
{
    public CommonPushButton deck = null!;
    public CommonPushButton closeButton = null!;

    protected override void OnCreated()
    {
        Node.SetActive(false);
        deck.OnClickUp.AddListener(() => ViewDirector.Current.Push(TutorialMemberPartySelectLayer.ViewName));
        closeButton.OnClickUp.AddListener(() => Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: false)));
        Broker.Default.Subscribe<OpenPreparationListMessage>(message => Node.SetActive(message.IsOpen)).AddTo(this);
    }
}
