/*
 * Follows the battle on one site: the team and queue of each side, the list of fights, and the
 * replay last fetched. A full site answer fills both sides and rebuilds the list; notices of
 * joining teams and of attacks then carry the state forward one step at a time. The guilds on each
 * side are read from the site that was passed in, not from the notices. Fill and Join hold what is
 * alike for attackers and defenders.
 */
using Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

/// <summary>The battle on one site. What names a player that its message does not list is skipped.</summary>
public sealed class GvgBattleInfo(GvgSite site)
{
    /// <summary>
    /// Handed to each replay as the opening_seconds of its battle resource.
    /// </summary>
    public const int GvgBattleOpeningSeconds = 3;

    readonly List<GvgBattleLogInfo> logs = [];

    public GvgSite Site => site;
    public GvgBattleStatus AttackerStatus { get; } = new();
    public GvgBattleStatus DefenderStatus { get; } = new();

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<GvgBattleLogInfo> BattleLogInfoList => logs;

    /// <summary>That of the latest fight.</summary>
    public string BattleLogId { get; private set; } = "";

    /// <summary>The fight that was last fetched for replay.</summary>
    public IBattleResult? BattleResult { get; private set; }

    public void Update(GvgResponseGetSiteInfo info)
    {
        var attacker = new Fighter(info.AttackerStackId, info.AttackerPlayerName, info.AttackUnits, info.AttackerConsecutiveWins);
        var defender = new Fighter(info.DefenderStackId, info.DefenderPlayerName, info.DefenseUnits, info.DefenderConsecutiveWins);
        // When the site has changed hands, the latest fight still has the guilds on their former sides.
        Fill(AttackerStatus, site.AttackGuildId, site.AttackEntriesCount, Decks(info.AttackDeckList),
            info.AttackerGuildId == 0 || info.AttackerGuildId == site.AttackGuildId ? attacker : defender);
        // An id of 0, or one that matches the site, leaves the fighter on its side. Say guild 10
        // attacked 20 and took the site: the site now has 10 defending, the fight still says 20,
        // so the fighter who attacked is put on the defending side.
        Fill(DefenderStatus, site.DefenseGuildId, site.DefenseEntriesCount, Decks(info.DefenseDeckList),
            info.DefenderGuildId == 0 || info.DefenderGuildId == site.DefenseGuildId ? defender : attacker);

        // The answer lists every show until now, those that were told live as well.
        logs.Clear();
        foreach (var log in info.BattleLogs)
        {
            if (Owner(log.AttackerOwnerId) is { } attacking && Owner(log.DefenderOwnerId) is { } defending)
                logs.Add(new(log, attacking.PlayerName, defending.PlayerName));
        }

        GvgSiteInfoOwner? Owner(int id) => info.Owners.FirstWith(owner => owner.OwnerId, id);

        GvgBattleDeck[] Decks(IEnumerable<GvgSiteInfoStackDeck> stacked) =>
        [
            .. from deck in stacked
               let owner = Owner(deck.OwnerId)
               where owner is not null
               select new GvgBattleDeck(deck.StackId, owner.PlayerName, owner.Rank, [.. deck.Units.Select(unit => new GvgUnit(unit))]),
        ];
    }

    public void Update(GvgNoticeAttackerStack notice) => Join(
        AttackerStatus, site.AttackGuildId, notice.StackCount,
        new(notice.StackId, notice.PlayerName, notice.Rank, GvgUnit.From(notice.StackedUnits)));

    public void Update(GvgNoticeDefenderStack notice) => Join(
        DefenderStatus, site.DefenseGuildId, notice.StackCount,
        new(notice.StackId, notice.PlayerName, notice.Rank, GvgUnit.From(notice.StackedUnits)));

    /// <summary>
    /// The order matters: the teams are shown with their new units, then the losers leave the
    /// queues, and only then are the queues counted.
    /// </summary>
    public void Update(GvgNoticeAttack attack)
    {
        // A notice without attacking units leaves the attacking team as it was shown before.
        if (attack.AttackUnits.Count > 0)
            AttackerStatus.UpdatePlayerUnit(attack.AttackerStackId, attack.AttackerPlayerName, GvgUnit.From(attack.AttackUnits));
        DefenderStatus.UpdatePlayerUnit(attack.DefenderStackId, attack.DefenderPlayerName, GvgUnit.From(attack.DefenseUnits));
        AttackerStatus.UpdateConsecutiveWins(attack.AttackerConsecutiveWins);
        DefenderStatus.UpdateConsecutiveWins(attack.DefenderConsecutiveWins);

        var log = new GvgBattleLogInfo(attack);
        // The loser leaves, and so does a winner with nobody left standing.
        if (log.IsDecided && (!log.IsAttackerWin() || attack.AttackUnits.Sum(unit => unit.Hp) == 0))
            AttackerStatus.RemoveDeck(attack.AttackerStackId);
        // An attacker who wins with 120 health left stays, and only the defender goes; with 0 left
        // both go. A fight that is not decided removes nobody, and IsDecided is asked first so
        // that IsAttackerWin never meets a type that it would report.
        if (log.IsDecided && (log.IsAttackerWin() || attack.DefenseUnits.Sum(unit => unit.Hp) == 0))
            DefenderStatus.RemoveDeck(attack.DefenderStackId);
        // Counted from what is left in the queues, so it must come after the removals.
        AttackerStatus.UpdateStackCount(AttackerStatus.DeckList.Count);
        DefenderStatus.UpdateStackCount(DefenderStatus.DeckList.Count);
        // Appending keeps the oldest first.
        logs.Add(log);
        BattleLogId = attack.LogId;
    }

    public void Update(GvgResponseBattleLog log) => BattleResult =
        new GvgBattleDetailResult(log.BattleResult ?? new(), new() { opening_seconds = GvgBattleOpeningSeconds }, log.Extra ?? new());

    static void Fill(GvgBattleStatus side, int guildId, int stackCount, GvgBattleDeck[] decks, Fighter fighter)
    {
        // Runs even if a team is already fighting, so the queue takes in new decks while the team,
        // which live notices have kept current, is left alone.
        side.AddDecks(decks);
        if (side.IsExists)
            return;
        side.UpdateGuildInfo(guildId);
        side.UpdateStackCount(stackCount);
        // The latest fighter may have left since; it is shown only if its deck is still listed.
        // Otherwise the first listed deck stands in, without touching the wins. With no decks the
        // side stays without a team, and the next answer fills it again.
        if (decks.Any(deck => deck.StackId == fighter.StackId))
        {
            side.UpdatePlayerUnit(fighter.StackId, fighter.PlayerName, GvgUnit.From(fighter.Units));
            side.UpdateConsecutiveWins(fighter.ConsecutiveWins);
        }
        else if (decks is [var first, ..])
            side.UpdatePlayerUnit(first.StackId, first.PlayerName, first.Units);
    }

    static void Join(GvgBattleStatus side, int guildId, int stackCount, GvgBattleDeck deck)
    {
        // A count of 1 means that the newcomer is alone and becomes the team shown at once. With a
        // count of 3 it only joins the queue, where a stack id already held is not added twice.
        if (stackCount == 1)
        {
            side.UpdateGuildInfo(guildId);
            side.UpdatePlayerUnit(deck.StackId, deck.PlayerName, deck.Units);
        }
        side.UpdateStackCount(stackCount);
        side.AddDeck(deck);
    }

    /// <summary>
    /// Bundles a fighter's values, so that they change sides together or not at all.
    /// </summary>
    sealed record Fighter(int StackId, string PlayerName, IEnumerable<GvgBattleUnit> Units, int ConsecutiveWins);
}
