/*
 * Builds duel responses in memory: the two public methods choose a result and a ranking change,
 * and `Create` wraps them together with random items.
 */
namespace Pellox.Development;

/// <summary>Made-up answers to a duel, with which the gallery shows its rewards.</summary>
static class FakePvpBattleResult
{
    const int MostItems = 8;

    /// <summary>
    /// The win takes the attacker from unranked to place 123, while the loss below carries a
    /// ranking change with default values.
    /// </summary>
    public static PvpBattleResponse CreateBattleResultSuccess() => Create(BattleResultType.win, new()
    {
        before_attacker_ranking_type = (int)PvpRankingType.unranked,
        after_attacker_ranking_type = (int)PvpRankingType.ranked,
        after_attacker_ranking = 123,
    });

    public static PvpBattleResponse CreateBattleResultFailed() => Create(BattleResultType.lose, new());

    static PvpBattleResponse Create(BattleResultType type, PvpRankingChange change) => new()
    {
        battle_result = new() { realtime_battle_result = new() { battle_result_type = (int)type } },
        ranking_change = change,
        updated_items = CreateRandomItems(),
    };

    /// <summary>
    /// `Next` excludes its upper bound, hence the + 1: between one and eight entries come out.
    /// </summary>
    static ItemUpdatedItem[] CreateRandomItems() => [.. Enumerable.Range(0, Random.Shared.Next(1, MostItems + 1))
        .Select(_ => new ItemUpdatedItem { type = (int)ItemType.money, before_quantity = 100 })];
}
