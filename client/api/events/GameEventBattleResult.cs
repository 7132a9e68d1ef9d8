namespace Korvane.Network.Apis;

public partial class GameEventBattleResult
{
    internal void ApplyExp() => EntityRepository.Get<PlayerEntity>()?.UpdateRankExp(before_exp, after_exp);
}
