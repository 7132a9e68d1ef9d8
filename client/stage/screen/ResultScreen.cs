using Korvane.Town.Battle;

namespace Korvane.Town.Produce;

/// <summary>The banner at the end of a show, with how the shows have been going.</summary>
public sealed class ResultScreen : Component
{
    public ResultEffect winEffect = null!;
    public ResultEffect loseEffect = null!;

    static Pellox.Network.Models.Statistics Record => EntityRepository.Get<ProduceEntity>().Statistics;

    public void Setup(bool isWin, GameMode gameMode, string deckName, IReadOnlyList<ResultReward.Parameter> rewardParameters) =>
        EffectOf(isWin).Play(isWin, gameMode, deckName, subUnitId: 0, rewardParameters, Record.WinRate, Record.BattleSeconds);

    /// <summary>Finished already, and without the rewards.</summary>
    public void Setup(bool isWin)
    {
        EffectOf(isWin).Play(Record.WinRate, Record.BattleSeconds);
        EffectOf(isWin).SetReward([]);
    }

    public void Clear()
    {
        winEffect.Kill();
        loseEffect.Kill();
    }

    ResultEffect EffectOf(bool isWin) => isWin ? winEffect : loseEffect;
}
