/*
 * Fights the stage, bulk and boss battles of a scripted day. CollectTheShows has to run before
 * ChooseTheScene, because it fills the show field that ChooseTheScene judges and replaces. Stage
 * and boss battles are noted in Today.Fights. RaiseTheSign follows the collected shows and the
 * boss battles, asks for an evolution if one is ready, and then notes whether the rank cap holds
 * the player back.
 */
using Thandry.Services.Network;

namespace Korvane.Tests;

// Shows, Marathons and Finales.
public abstract partial class ScriptedPlayer
{
    const int LossesToGiveUp = 3;
    const double SafeWinRate = 0.85;

    static ProduceEntity Stage => EntityRepository.Get<ProduceEntity>();

    ProduceStageStartResponse show = null!;

    void CollectTheShows()
    {
        show = Do(Feature.Shows, new ProduceStageStartRequest());
        RaiseTheSign();
    }

    /// <summary>The furthest that the cast nearly always wins. A running show has to end first.</summary>
    void ChooseTheScene()
    {
        // Starts one scene past the last cleared one, or at the end of the table, and steps down:
        // with 11 cleared it tries 12, then 11, until a win rate reaches 0.85. If none does, scene
        // 1 is left running.
        for (var scene = Math.Min(ClearedScene + 1, Tables.ProduceStage.Length); scene > 0; scene--)
        {
            if (show.StageId != scene || show.start_result.stage_statistics.win_rate < SafeWinRate)
            {
                if (show.EndTime > ServerDateTime.Now)
                    Wait(show.EndTime - ServerDateTime.Now);
                Ask(new ProduceStageEndRequest());
                show = Ask(new ProduceStageStartRequest { is_stage_changed = true, changed_stage_id = scene });
            }
            Today.WinRate = show.start_result.stage_statistics.win_rate;
            if (Today.WinRate >= SafeWinRate)
                break;
        }
        Today.Fights.Add(new(GameMode.stage, show.StageId, show.RealtimeBattleResult));
    }

    void PlayMarathons()
    {
        Do(Feature.Marathon, new ProduceStageBulkBattleRequest { payment_type = (int)ProducePaymentType.free });
        var ticket = ItemFor(ConsumableItemEffectType.produce_bulk_battle_ticket);
        if (Quantity(ticket) > 0)
        {
            Do(Feature.Marathon,
                new ProduceStageBulkBattleRequest { payment_type = (int)ProducePaymentType.ticket, bulk_battle_ticket_id = ticket });
        }
    }

    void PlayFinales()
    {
        // Counts losses in a row, since a win sets them back to 0: two losses, a win and three
        // losses stop it after six battles. The count is checked before HasAWinLeft, so giving up
        // spends no further ticket.
        for (var losses = 0; losses < LossesToGiveUp && HasAWinLeft();)
        {
            var scene = ClearedScene + 1;
            var log = Do(Feature.Finales, new ProduceBossStartRequest { stage_id = scene }).realtime_battle_result;
            Today.Fights.Add(new(GameMode.boss, scene, log));
            losses = log.IsWin ? 0 : losses + 1;
        }
        RaiseTheSign();
    }

    bool HasAWinLeft()
    {
        if (Stage.Boss!.RemainingChallengeCount == 0 && Quantity(ItemFor(ConsumableItemEffectType.produce_boss_challenge_ticket)) > 0)
            Ask(new ProduceBossAddChallengesRequest { payment_type = (int)ProducePaymentType.ticket, quantity = 1 });
        // Read again, because the ticket request above may just have raised it.
        return Stage.Boss.RemainingChallengeCount > 0;
    }

    void SkipTheFinalesLeft()
    {
        if (Stage.Boss!.RemainingChallengeCount is > 0 and var wins)
            Do(Feature.Finales, new ProduceBossSkipRequest { stage_id = ClearedScene, challenge_count = wins });
    }

    void RaiseTheSign()
    {
        if (Me.IsEvolutionReady())
            Ask(new PlayerEvolutionRequest());
        Today.IsHeldByTheCap = Me.rank == Me.RankCap && Me.exp >= Me.NextRankTotalExp;
    }
}
