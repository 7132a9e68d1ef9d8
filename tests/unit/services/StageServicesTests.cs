/*
 * Tests shows, finales and ranks on the local services. A request sent with AskTwice must count
 * once, and AssertBothSidesAgree at the end of each test compares the client's state with what is
 * kept after a restart. Where a test needs a certain progress, it writes it into the ledger with
 * EditPlayer and then sends a request that depends on it.
 */
using Korvane.Network.Apis;
using Korvane.Network.Entities;
using Korvane.Services;
using MasterData;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class StageServicesTests : PlayerTest
{
    [Fact]
    public void AShowPaysOnceAndRunsOnWhileThePlayerIsAway()
    {
        SignIn(Preset.New);
        // The tuple is evaluated from left to right, so the coins are read before the show starts.
        var (coins, first) = (Me.money, Ask(new ProduceStageStartRequest()));
        Assert.True(first.RealtimeBattleResult.IsWin);
        var rejoined = Ask(new ProduceStageStartRequest());
        Assert.Equal((false, first.StartTime, first.EndTime),
            (rejoined.start_result.is_new_battle_started, rejoined.StartTime, rejoined.EndTime));

        Wait(first.EndTime - first.StartTime);
        AskTwice(new ProduceStageEndRequest());
        Assert.InRange(Me.money - coins, 22, 28 * 1.2);
        Assert.EndsWith("AlreadyExecutedEndProgressError", Refused(new ProduceStageEndRequest()));
        Assert.Equal(0, Ask(new ProduceStageStartRequest()).start_result.batch_battle_result.battle_count);

        Wait(TimeSpan.FromHours(8));
        var night = AskTwice(new ProduceStageStartRequest()).start_result.batch_battle_result;
        // Eight hours are 28,800 seconds; divided by the average length they give the number of
        // battles, to within one.
        Assert.Equal(8 * 3600 / night.average_battle_seconds, night.battle_count, 1.0);
        Assert.True(Me.rank > 2 && night.HasDropEquipments);
        AssertBothSidesAgree();
    }

    [Fact]
    public void FinalesOpenTheNextSceneAndBringAPerformer()
    {
        SignIn(Preset.Veteran);
        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 0);
        Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 1 });
        Assert.Equal(ErrorCodes.Impossible, Refused(new ProduceBossStartRequest { stage_id = 2 }));

        Ask(new ProduceBossStartRequest { stage_id = 1 });
        AskTwice(new ProduceBossStartRequest { stage_id = 2 });
        var produce = EntityRepository.Get<ProduceEntity>();
        Assert.Equal((2, 3), (produce.ClearedMaxStageNumber, produce.Boss!.RemainingChallengeCount));
        Assert.Equal(104, AskTwice(new UnitOpenUnitRequest { unit_id = 104 }).updated_unit.character.unit_id);
        // Three challenges are left, so four are too many.
        Assert.NotEmpty(Refused(new ProduceBossSkipRequest { stage_id = 2, challenge_count = 4 }));
        AssertBothSidesAgree();
    }

    [Fact]
    public void TheRankWaitsAtItsCapAndKeepsTheExp()
    {
        SignIn(Preset.Mid);
        // The first 33 rows add up to the exp of rank 33, but the rank shows 30 until the
        // evolution; then it goes to 33 at once, which shows that the exp was kept.
        Services.Game.EditPlayer(ledger => ledger.Player.Exp = MasterDataManager.Current.PlayerRank[..33].Sum(row => row.DiffFromPrevExp));
        AskTwice(new ProduceStageBulkBattleRequest { payment_type = (int)ProducePaymentType.coin });
        Assert.Equal(30, Me.rank);
        Assert.Equal(ErrorCodes.Impossible, Refused(new PlayerEvolutionRequest()));

        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 40);
        Ask(new PlayerEvolutionRequest());
        Assert.Equal(33, Me.rank);
        AssertBothSidesAgree();
    }
}
