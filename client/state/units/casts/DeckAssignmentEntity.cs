namespace Korvane.Network.Entities;

/// <summary>Which deck each game mode uses.</summary>
public sealed class DeckAssignmentEntity(DeckAssignmentDeck[] assignments) : Entity<DeckAssignmentEntity>
{
    /// <summary>The modes to which the player assigns a deck.</summary>
    public static IReadOnlyList<GameMode> GameModes { get; } =
    [
        GameMode.stage, GameMode.boss, GameMode.pvp_attack, GameMode.pvp_defense, GameMode.raid, GameMode.pvp_ex_attack,
        GameMode.pvp_ex_defense, GameMode.guild_raid,
    ];

    /// <summary>The rows of those modes that were open at the player's rank when they arrived.</summary>
    public DeckAssignmentDeck[] DeckAssignments { get; } =
        Array.FindAll(assignments, row => GameModes.Contains(row.GameMode) && !row.GameMode.IsLocked(PlayerRank));

    static int PlayerRank => EntityRepository.Get<PlayerEntity>()?.Player.rank ?? 0;

    public static int GetLockedCount(int playerRank) => Enum.GetValues<GameMode>().Count(mode => mode.IsLocked(playerRank));

    public DeckAssignmentDeck? GetAssignment(GameMode gameMode) =>
        Find(gameMode) ?? DataFault.Report<DeckAssignmentDeck>($"ゲームモード({gameMode})にデッキが割り当てられていません");

    public bool HasDeckAssignment(GameMode gameMode) => Find(gameMode) is not null;

    public bool IsDeckAssignment(GameMode gameMode, int deckNumber) => Find(gameMode)?.deck_number == deckNumber;

    public bool IsAssignmentsUpdateRequired(DeckAssignmentDeck[]? requestAssignments) => ChangesIn(requestAssignments ?? []).Length > 0;

    /// <summary>Sends the rows that changed; without any it calls back at once.</summary>
    public void RequestAssignmentsUpdate(DeckAssignmentDeck[] requestAssignments, Action? onResponse)
    {
        var changes = ChangesIn(requestAssignments);
        if (changes.Length == 0)
        {
            onResponse?.Invoke();
            return;
        }
        new DeckAssignmentEditRequest { update_assignment_decks = changes }
            .ToTask(isBlockTap: true)
            .OnResponse(_ =>
            {
                foreach (var change in changes)
                    Find(change.GameMode)?.deck_number = change.deck_number;
                onResponse?.Invoke();
                Broker.Default.Publish(new UpdateDeckBadge());
                Broker.Default.Publish(new UpdatedDeckMessage(DeckConstants.EmptyDeckNumber));
            })
            .AddToTaskQueue();
    }

    /// <summary>Asks for the assignments again if the rank-up opened a game mode. The answer replaces this entity.</summary>
    public void RequestApi(int beforeRank, int afterRank, Action? callback)
    {
        if (GetLockedCount(beforeRank) == GetLockedCount(afterRank))
            callback?.Invoke();
        else
            new DeckAssignmentListRequest().ToTask(isBlockTap: true).OnResponse(_ => callback?.Invoke()).AddToTaskQueue();
    }

    DeckAssignmentDeck? Find(GameMode gameMode) => DeckAssignments.FirstWith(static row => row.GameMode, gameMode);

    DeckAssignmentDeck[] ChangesIn(DeckAssignmentDeck[] requested) =>
        [.. requested.Where(row => Find(row.GameMode) is { } held && !held.Equals(row)).Select(row => row.Clone())];
}
