/*
 * Shows the rewards of skipped boss battles as a win of the deck used in that mode. Play activates
 * the node and runs the effect; OnClose ends both, and is reached from the close button or from
 * the stage being hidden.
 */
using Korvane.Town.Battle;
using LinqEx;

namespace Korvane.Town.Produce;

/// <summary>What skipped boss battles have brought, over the blurred stage.</summary>
public sealed class SkipResult : Component
{
    public ResultEffect resultEffect = null!;
    public CommonPushButton closeButton = null!;

    public void Play(GameMode gameMode, ProduceReward reward, ProduceStageBase stageBase)
    {
        var deck = EntityRepository.Get<DeckEntity>().GetDeck(gameMode);
        // One filled sub unit is drawn at random; without a deck or any such unit the id is 0.
        var star = deck?.SubUnits.Select(unit => unit.SubUnit).OfType<SubUnitData>().RandomChoice()?.Id ?? 0;
        Node.SetActive(true);
        resultEffect.Play(isWin: true, gameMode, deck?.DeckName ?? "", star, reward, stageBase.DropItems, isSkinEnable: false);
        resultEffect.detailButton?.Node.SetActive(false);
        this.TakeBackKey(true, closeButton.Click);
    }

    public void OnClose()
    {
        this.TakeBackKey(false, OnClose);
        resultEffect.Kill();
        Node.SetActive(false);
    }

    protected override void OnCreated() => closeButton.OnClickUp.AddListener(OnClose);
}
