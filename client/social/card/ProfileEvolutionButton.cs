/*
 * Runs the button that asks the server for the next evolution and then opens the show for it.
 * Refresh() sets button, badge and lock from the player's state, once on creation and again after
 * each player update. A click that comes too early gets a toast with the condition; otherwise
 * rank-ups are held back, and released on return from the show or when the request is given up.
 */
using Korvane.Common.GlobalMenu;

namespace Korvane.Town.Profile;

/// <summary>The Bigger Sign: lifts the cap of the Skipper Rank, or says what that takes.</summary>
public sealed class ProfileEvolutionButton : Component
{
    const string ShowViewName = "TownProfileEvolution";

    public CommonPushButton evolutionButton = null!;
    public CommonLock evolutionLock = null!;
    public CommonBadge evolutionBadge = null!;

    static PlayerPlayer Myself => EntityRepository.Get<PlayerEntity>().Player;

    protected override void OnCreated()
    {
        evolutionButton.OnClickUp.AddListener(OnClick);
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => Refresh()).AddTo(this);
        Refresh();
    }

    void Refresh()
    {
        // Without a menu layer the call gives null, and null != false is true, so only a plain
        // false from the menu, or the last evolution, hides the button.
        var isOffered = Scenes.Find<CommonGlobalMenuLayer>()?.IsUnveiledPlayerEvolution() != false && !Myself.IsMaxEvolution();
        var isReady = Myself.IsEvolutionReady();
        evolutionButton.Node.SetActive(isOffered);
        evolutionButton.SetColor(isReady);
        evolutionBadge.SetActive(isReady);
        evolutionLock.Node.SetActive(!isReady);
        if (isOffered)
            evolutionLock.Setup(Myself.RankCap);
    }

    void OnClick()
    {
        if (!ViewDirector.Current.IsIdle)
            return;
        if (!Myself.IsEvolutionReady())
        {
            var stage = MasterDataManager.Current.ProduceStage.FirstOrDefault(Myself.EvolutionCondition?.StageId ?? 0);
            this.ShowLocalizationFormatToast("card.sign.not_yet", Myself.RankCap, CommonStageLock.StageName(stage?.Number ?? 1));
            return;
        }

        // The ranks that were held back come with the answer, and must wait for the sign.
        var rankUps = this.SuppressRankUp();
        this.Send(new PlayerEvolutionRequest(), _ =>
        {
            // Subscribed before the push, so that the return cannot be missed. Returns from other
            // views are filtered out.
            Broker.Default.Receive<OnLayerResumeWithPropertiesMessage>()
                .Where(message => message.FromViewName == ShowViewName).Take(1).Subscribe(_ => rankUps.Dispose()).AddTo(this);
            ViewDirector.Current.Push(ShowViewName);
        }, onGivenUp: rankUps.Dispose);
    }
}
