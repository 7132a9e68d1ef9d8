/*
 * Plays the duels for a place on the ladder and the weekly contest of points, mostly by asking and
 * reading the answers as a client would. The first test goes past the requests and drives
 * PierDuels straight on the player, because it needs ranks and lists by the dozen. The others sign
 * in, ask for a list of rivals and send a rival's own figures back, so a battle has to follow a
 * fresh list. Wait moves the clock where a term or a week has to pass.
 */
using Korvane.Services;

namespace Korvane.Tests;

public sealed class ContestTests : PlayerTest
{
    [Fact]
    public void AtEveryRankTheEasyRivalIsMostlyBeatenAndTheHardOneSeldom()
    {
        const int Lists = 6;
        SignIn(Preset.New);
        Services.Game.EditPlayer(ledger =>
        {
            // The same seeded generator goes into raising, drawing and fighting, so one more draw
            // anywhere shifts the results that follow.
            var (player, dice, wins) = (ledger.Player, new Random(1), new int[3]);
            int[] ranks = [7, 10, 15, 24, 35, 48, 60];
            foreach (var rank in ranks)
            {
                Troupes.Raise(player, rank, performers: Math.Min(rank, 38), dice);
                var duels = new PierDuels(player, ledger.Now);
                for (var list = 0; list < Lists; list++)
                {
                    var before = player.Duels.RivalNumbers;
                    duels.DrawRivals(dice);
                    // A beginner has few neighbours.
                    var isBeginner = rank < 15;
                    Assert.True(isBeginner || !before.SequenceEqual(player.Duels.RivalNumbers), $"Rank {rank} meets the same three again.");
                    var rivals = player.Duels.RivalNumbers.OrderBy(duels.PresenceOf).ToList();
                    // A share of 1 is a rival as strong as the player's away team. The pattern
                    // below also demands exactly three rivals, sorted from weak to strong.
                    var shares = rivals.ConvertAll(number => (double)duels.PresenceOf(number) / duels.AwayPresence);
                    Assert.True(shares is [var easy, > .9 and < 1.1, > 1.05] && easy < (isBeginner ? .95 : .9),
                        $"Rank {rank}: {string.Join(' ', shares)}");
                    // Without this the tries of one day would run out long before the 126 duels
                    // are fought.
                    player.Today.DuelsPlayed = 0;
                    foreach (var (index, rival) in rivals.Index())
                        wins[index] += duels.Challenge(rival, ledger, dice).IsWin ? 1 : 0;
                }
            }
            // There are 42 duels for each place in the list, so the easy rival has to lose at
            // least 36, the middle one 15 to 33 and the hard one at most 16.
            var rates = Array.ConvertAll(wins, count => (double)count / (ranks.Length * Lists));
            Assert.True(rates is [> .85, > .35 and < .8, < .4], string.Join(' ', rates));
        });
    }

    [Fact]
    public void AWinChangesPlacesAndTriesRunOut()
    {
        SignIn(Preset.Mid);
        for (var duel = 0; duel < 5; duel++)
        {
            // Asked anew for each duel, since a win may have changed the player's place.
            var top = Ask(new PvpRequest());
            var (rival, before) = (top.opponent_players[duel % 3], top.pvp_player.ranking);
            var answer = Ask(Challenge(rival));
            // A smaller number is a better place. From 40, a win over 30 gives 30, while a win
            // over 55 leaves 40.
            var expected = answer.BattleResult.IsWin ? Math.Min(before, rival.ranking) : before;
            Assert.Equal(expected, answer.ranking_change.after_attacker_ranking);
        }
        Refused(Challenge(Ask(new PvpRequest()).opponent_players[0]));
        Assert.All([0, -1, int.MaxValue], count =>
            Refused(new PvpChallengeCountRecoverRequest { recover_quantity = count }));
        AssertBothSidesAgree();
    }

    [Fact]
    public void ARivalWhoHasMovedCostsNoTry()
    {
        SignIn(Preset.Mid);
        var request = Challenge(Ask(new PvpRequest()).opponent_players[0]);
        // The place no longer fits the rival, which is answered without a battle rather than
        // refused.
        request.target_ranking++;
        Assert.True(Ask(request) is { is_battle_executed: false, pvp_challenge.remaining_challenge_count: 5 });
    }

    [Fact]
    public void ARunBringsMorePointsAndTheWeekEndsInAPrize()
    {
        SignIn(Preset.Mid);
        Assert.Contains("OutOfTerm", Refused(new PvpExBattleRequest()));
        Wait(TimeSpan.FromHours(7.1));
        Assert.Contains("NotOpponent", Refused(new PvpExBattleRequest { target_player_id = "nobody" }));
        // The list is asked for again before each battle, and ToList keeps the later checks from
        // fighting the battles once more.
        var results = Enumerable.Range(0, 3).Select(_ => Ask(new PvpExRequest()).opponent_players.MinBy(rival => rival.TotalPower)!)
            .Select(rival =>
                Ask(new PvpExBattleRequest { target_player_id = rival.player_id, target_world_id = rival.world_id }).battle_result)
            .ToList();
        Assert.Equal([1, 2, 3], results.Select(result => result.combo_count));
        Assert.True(results[2].change_point > results[0].change_point);

        Wait(TimeSpan.FromDays(6));
        SignIn();
        Assert.Equal(0, Ask(new PvpExRankingRequest()).my_ranking);
        Assert.True(Ask(new PvpExRankingRequest { is_last_week = true }).my_point >= results[2].point);
        Services.Game.EditPlayer(ledger => Assert.All(
            ["Pier Duels", "of the evening", "of the week"],
            words => Assert.Contains(ledger.Player.Parcels, parcel => parcel.Message.English.Contains(words, StringComparison.Ordinal))));
    }

    static PvpBattleRequest Challenge(PvpRankingPlayer rival) =>
        new() { target_player_id = rival.player_id, target_world_id = rival.world_id, target_ranking = rival.ranking };
}
