/*
 * Holds the duel state: the challenge overview, the player's own record and the opponents on
 * offer. Responses replace these whole, except that a battle patches the two ranking fields of the
 * player already held. Only overview changes and deck syncs publish a message; after the other
 * updates the caller must refresh what it shows.
 */
namespace Korvane.Network.Entities;

public sealed class PvpEntity : Entity<PvpEntity>
{
    public PvpEntity(PvpOverview overview) => UpdateChallengeOverview(overview);

    public PvpOverview ChallengeOverview { get; private set; } = new();
    public PvpPvpInfo? Info { get; private set; }
    public PvpPvpPlayer? PvpPlayer { get; private set; }
    public PvpRankingPlayer[] OpponentPlayers { get; private set; } = [];

    public void UpdateChallengeOverview(PvpOverview overview)
    {
        ChallengeOverview = overview;
        Broker.Default.Publish(new UpdatePvpEntity());
    }

    public void UpdateOpponentPlayers(PvpRankingPlayer[] players) => OpponentPlayers = players;

    public void Update(PvpPvpInfo info) => Info = info;

    public void Update(PvpResponse response) => (PvpPlayer, OpponentPlayers) = (response.pvp_player, response.opponent_players);

    public void Update(PvpBattleResponse response)
    {
        // Skipped while no player is held. Both ranking fields are set before the overview update,
        // whose message lets subscribers read them.
        PvpPlayer?.ranking = response.ranking_change.after_attacker_ranking;
        PvpPlayer?.ranking_type = response.ranking_change.after_attacker_ranking_type;
        UpdateChallengeOverview(response.pvp_challenge);
    }

    public void Update(PvpDeckSyncResponse response)
    {
        PvpPlayer = response.pvp_player;
        Broker.Default.Publish(new UpdatePvpDeckMessage());
    }
}
