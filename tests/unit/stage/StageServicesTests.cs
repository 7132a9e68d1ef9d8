/*
 * Sends stage, marathon, hat and finale requests to the services as a signed-in player and checks
 * payments, limits and refusals. A test picks a preset, moves the clock with Wait, and uses Ask
 * for a request that must succeed or Refused for one that must fail. EditPlayer changes the
 * services' ledger directly, so the client learns of such a change from a later answer. Many tests
 * end by checking that client and services agree.
 */
using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class StageServicesTests : PlayerTest
{
    [Fact]
    public void AShowPaysOnceAndRunsOnWhileThePlayerIsAway()
    {
        SignIn(Preset.New);
        var (coins, first) = (Me.money, Ask(new ProduceStageStartRequest()));
        Assert.True(first.RealtimeBattleResult.IsWin);
        // Starting again during a show joins the one that is on, with the same times, and begins
        // no new one.
        var rejoined = Ask(new ProduceStageStartRequest());
        Assert.Equal((false, first.StartTime, first.EndTime),
            (rejoined.start_result.is_new_battle_started, rejoined.StartTime, rejoined.EndTime));

        Wait(first.EndTime - first.StartTime);
        AskTwice(new ProduceStageEndRequest());
        // The upper bound is 33.6. A show paid twice would bring at least 44, so the range also
        // rules out double payment.
        Assert.InRange(Me.money - coins, 22, 28 * 1.2);
        Assert.EndsWith("AlreadyExecutedEndProgressError", Refused(new ProduceStageEndRequest()));
        // No time has passed since the paid show, so there is nothing to make up for.
        Assert.Equal(0, Ask(new ProduceStageStartRequest()).start_result.batch_battle_result.battle_count);

        Wait(TimeSpan.FromHours(8));
        var night = AskTwice(new ProduceStageStartRequest()).start_result.batch_battle_result;
        // Eight hours are 28800 seconds; at an average of 30 seconds, for example, 960 shows are
        // expected, give or take one.
        Assert.Equal(8 * 3600 / night.average_battle_seconds, night.battle_count, 1.0);
        Assert.True(Me.rank > 2 && night.HasDropEquipments);
        AssertBothSidesAgree();
    }

    [Fact]
    public void NoShowPaysBeforeItIsPlayedAndNoChangeOfSceneCutsOneShort()
    {
        SignIn(Preset.Mid);
        var show = Ask(new ProduceStageStartRequest());
        Assert.EndsWith("EndProcessNotExecutedError", Refused(new ProduceStageEndRequest()));

        // This is the end of the battle, which comes before the end of the slot: the show can be
        // paid now, but its slot runs on.
        Wait(TimeSpan.FromMilliseconds(((IBattleResult)show).BattleEndMilliseconds));
        Ask(new ProduceStageEndRequest());
        // The slot is still running, so the request gets the same show back and the change of
        // stage has to wait.
        var hurried = Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 1 });
        Assert.Equal((show.StageId, show.StartTime), (hurried.StageId, hurried.StartTime));
        Assert.EndsWith("AlreadyExecutedEndProgressError", Refused(new ProduceStageEndRequest()));

        // With 1.5 seconds left the next show is already handed out, but it may not start before
        // the old slot ends.
        Wait(show.EndTime - Services.Clock.Now - TimeSpan.FromSeconds(1.5));
        var next = Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 1 });
        Assert.Equal(1, next.StageId);
        Assert.True(next.StartTime >= show.EndTime);

        Wait(TimeSpan.FromHours(8));
        var night = Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 2 }).start_result;
        // Stage 2 was open during the absence, so the night is counted for the stage now asked
        // for, not for stage 1.
        Assert.Equal((2, 2), (night.started_stage_id, night.batch_battle_result.stage_id));

        Wait(TimeSpan.FromHours(8));
        // ClearedAt is the present moment, so stage 51 opens only when the night is over. The next
        // start may go there, but the absence is still counted for stage 2.
        Services.Game.EditPlayer(ledger => (ledger.Player.ClearedScene, ledger.Player.ClearedAt) = (50, ledger.Now));
        night = Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 51 }).start_result;
        Assert.Equal((51, 2), (night.started_stage_id, night.batch_battle_result.stage_id));
    }

    [Fact]
    public void AnHourOfShowsPaysWhatThePlaybillPromises()
    {
        SignIn(Preset.Veteran);
        // Set before the first start, so that the promised figures and the night's pay come from
        // the same lineup.
        Services.Game.EditPlayer(ledger =>
            ledger.Player.LineupFor(GameMode.stage).LinkedIds = [ledger.Player.Troupe.Last(performer => performer.UnitId == 139).Id]);
        Ask(new ProduceStageStartRequest());
        var produce = EntityRepository.Get<ProduceEntity>();
        var promised = produce.Statistics;
        // Without this the comparison could pass with no bonus in play on either side.
        Assert.True(produce is { ExpBonusPercentage: > 0, MoneyBonusPercentage: > 0 });
        Wait(TimeSpan.FromHours(10));
        var night = Ask(new ProduceStageStartRequest()).start_result.batch_battle_result;
        // Ten hours of pay are divided by ten and by the hourly promise. For a promise of 1000 the
        // night must bring between 9850 and 10150.
        Assert.Equal(1, night.gained_exp / 10.0 / promised.Exp, 0.015);
        Assert.Equal(1, night.gained_money / 10.0 / promised.Money, 0.015);
    }

    [Fact]
    public void EachWayToPayForAMarathonRunsOut()
    {
        SignIn(Preset.Mid);
        var glass = ItemType.hime.ToPossession();
        foreach (var (payment, times) in new[]
        {
            (ProducePaymentType.free, 1), (ProducePaymentType.coin, 2), (ProducePaymentType.advertisement, 2), ((ProducePaymentType)9, 0),
        })
        {
            for (var time = 0; time < times; time++)
                Assert.Equal(7200, Ask(Marathon(payment)).batch_battle_result.total_seconds);
            Refused(Marathon(payment));
        }
        // Five marathons have been paid for by now and 90 is gone in all, so the free one and the
        // two for advertisements cost nothing here.
        Assert.Equal(glass - 30 - 60, ItemType.hime.ToPossession());
        Assert.Equal(7200, Ask(Marathon(ProducePaymentType.ticket, ticketId: 13)).batch_battle_result.total_seconds);
        Refused(Marathon(ProducePaymentType.ticket, ticketId: 12));
        AssertBothSidesAgree();

        static ProduceStageBulkBattleRequest Marathon(ProducePaymentType payment, int ticketId = 0) =>
            new() { payment_type = (int)payment, bulk_battle_ticket_id = ticketId };
    }

    [Fact]
    public void TheHatIsPaidWithBreathAndOnlyAsOftenAsTheDayAllows()
    {
        SignIn(Preset.Mid);
        var earn = EntityRepository.Get<PlayerProduceEarnEntity>();
        // Both are copied before the exchange, which lowers the energy that the sum is made of.
        var (deck, breath) = (earn.InDeckPlayerSubUnitIds.ToArray(), earn.SubUnits.Sum(unit => unit.token_energy));
        // The very same assignment is accepted further down, after the exchange.
        Assert.EndsWith("LimitForDeckAssignmentError", Refused(Assignment(deck[0])));

        AskTwice(new EarnProduceExchangeRequest());
        // Energy turns into export_hime one for one, and asking twice must not convert it twice.
        Assert.Equal(breath - earn.SubUnits.Sum(unit => unit.token_energy), ItemType.export_hime.ToPossession());
        Assert.True(ItemType.export_hime.ToPossession() > 0);
        Assert.EndsWith("ExportHimeZeroError", Refused(new EarnProduceExchangeRequest()));

        var unlit = Units.First(unit => earn.GetSubUnitOrNull(unit.id) is null);
        // Looked up after the exchange; First throws if no unit is at zero, so the preset has to
        // provide one.
        var breathless = earn.SubUnits.First(unit => unit.token_energy == 0);
        // In turn: the same unit twice, a unit the entity does not know, one without energy, an id
        // that does not exist, and four units at once.
        int[][] wrong = [[deck[0], deck[0]], [unlit.id], [breathless.id], [-1], [.. earn.SubUnits.Take(4).Select(unit => unit.id)]];
        Assert.All(wrong, ids => Refused(Assignment(ids)));
        Ask(Assignment(deck[0]));

        Wait(TimeSpan.FromHours(12));
        // Twelve hours use up the day's allowance, so 4.5 hours more earn nothing that could be
        // exchanged.
        Assert.Equal(0, Ask(new EarnProduceExchangeRequest()).earn_receive_limit_seconds);
        Wait(TimeSpan.FromHours(4.5));
        Refused(new EarnProduceExchangeRequest());
        AssertBothSidesAgree();

        static EarnProduceDeckAssignmentRequest Assignment(params int[] ids) => new() { player_sub_unit_ids = ids };
    }

    [Fact]
    public void BreathIsHandedOnUpToTheLimitByOneWhoThenLeaves()
    {
        SignIn(Preset.Mid);
        var earn = EntityRepository.Get<PlayerProduceEarnEntity>();
        // Reads the entity anew at each call and throws if no unit has exactly this energy.
        int With(int breath) => earn.SubUnits.Last(unit => unit.token_energy == breath).id;
        var (taker, giver) = (earn.InDeckPlayerSubUnitIds[0], With(160));
        var unlit = Units.First(unit => earn.GetSubUnitOrNull(unit.id) is null).id;
        (int Taker, int Giver)[] wrong = [(giver, giver), (taker, With(0)), (taker, unlit), (unlit, giver), (giver, taker)];
        Assert.All(wrong, pair => Refused(Recovery(pair.Taker, pair.Giver)));

        Assert.Equal(200, AskTwice(Recovery(taker, giver)).player_earn_produce_sub_unit.token_energy);
        Assert.DoesNotContain(Units, unit => unit.id == giver);
        // The taker already stands at 200, so a further giver would be lost for nothing and the
        // request is refused.
        Refused(Recovery(taker, With(50)));
        AssertBothSidesAgree();

        static EarnProduceRecoverTokenEnergyRequest Recovery(int taker, int giver) =>
            new() { base_player_sub_unit_id = taker, consumed_player_sub_unit_id = giver, is_confirmed = true };
    }

    [Fact]
    public void FinalesOpenTheNextSceneAndBringAPerformer()
    {
        SignIn(Preset.Veteran);
        // Takes the veteran back to the beginning, so that stage 2 is locked until the finale of
        // stage 1 is won.
        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 0);
        Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = 1 });
        Assert.Equal(ErrorCodes.Impossible, Refused(new ProduceBossStartRequest { stage_id = 2 }));

        Ask(new ProduceBossStartRequest { stage_id = 1 });
        AskTwice(new ProduceBossStartRequest { stage_id = 2 });
        var produce = EntityRepository.Get<ProduceEntity>();
        // Stage 2 was asked for twice, yet three challenges remain, which is why skipping four
        // fails below and skipping three works.
        Assert.Equal((2, 3), (produce.ClearedMaxStageNumber, produce.Boss!.RemainingChallengeCount));
        Assert.Equal(104, AskTwice(new UnitOpenUnitRequest { unit_id = 104 }).updated_unit.character.unit_id);
        Refused(new ProduceBossSkipRequest { stage_id = 2, challenge_count = 4 });
        var skipped = Ask(new ProduceBossSkipRequest { stage_id = 2, challenge_count = 3 }).reward;
        // The rows count from zero, so index 1 is the second stage.
        Assert.Equal(3 * MasterDataManager.Current.ProduceStage[1].AverageExp, skipped.after_exp - skipped.before_exp);
        AssertBothSidesAgree();
    }

    [Fact]
    public void TheRankWaitsAtItsCapAndKeepsTheExp()
    {
        SignIn(Preset.Mid);
        // The sum of the first 33 steps is enough exp for rank 33, though the stage progress holds
        // the player at 30.
        Services.Game.EditPlayer(ledger => ledger.Player.Exp = MasterDataManager.Current.PlayerRank[..33].Sum(row => row.DiffFromPrevExp));
        AskTwice(new ProduceStageBulkBattleRequest { payment_type = (int)ProducePaymentType.coin });
        Assert.Equal(30, Me.rank);
        Refused(new PlayerEvolutionRequest());

        Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 40);
        Ask(new PlayerEvolutionRequest());
        // The exp was kept while the rank waited, so one evolution makes up three ranks at once.
        Assert.Equal(33, Me.rank);
        AssertBothSidesAgree();
    }
}
