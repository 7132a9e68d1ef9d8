/*
 * Holds the flower stands of the guild and how many enhancements the player has left. It starts
 * either from a single flag or from a full overview; later answers are merged in by stand id
 * through Take and AddFlowerStand. Messages go out after the data has been taken, so listeners
 * read the new state. Leaving the guild marks the entity but keeps its stands.
 */
namespace Korvane.Network.Entities;

public sealed class GuildFlowerStandEntity : Entity<GuildFlowerStandEntity>
{
    readonly List<FlowerStandEntity> flowerStands = [];

    // All that is known at sign-in.
    readonly bool hasRemainingEnhance;

    public GuildFlowerStandEntity(bool hasRemainingEnhance) => this.hasRemainingEnhance = hasRemainingEnhance;

    public GuildFlowerStandEntity(FlowerStandOverviewResponse response)
    {
        Take(response.flower_stands, response.remaining_enhance_count);
        ResetEnhanceCountAt = ServerDateTime.ParseOrDefault(response.reset_enhance_count_at);
    }

    public IReadOnlyList<FlowerStandEntity> FlowerStands => flowerStands;
    public int RemainingEnhanceCount { get; private set; }
    public DateTimeOffset ResetEnhanceCountAt { get; }

    /// <summary>They stand in the yard of a guild that the player has left. Only a tree screen that is still open shows them.</summary>
    public bool IsLeft { get; private set; }

    public bool IsLevelUp => flowerStands.Exists(stand => stand.is_level_up);
    public bool CanEnhance => RemainingEnhanceCount > 0;
    /// <summary>
    /// An entity built from the overview has hasRemainingEnhance false, so there the count alone
    /// decides: 2 left shows the badge, 0 does not.
    /// </summary>
    public bool IsBadge => EntityRepository.Get<GuildEntity>()?.IsGuildJoined == true && (CanEnhance || hasRemainingEnhance);

    public int[] GetIds() => [.. flowerStands.Select(stand => stand.flower_stand_id)];

    /// <summary>
    /// For an id that may well be unknown: a miss gives null without a report, unlike
    /// GetFlowerStand.
    /// </summary>
    public FlowerStandEntity? GetFlowerStandOrNull(int flowerStandId) =>
        flowerStands.FirstWith(stand => stand.flower_stand_id, flowerStandId);

    public FlowerStandEntity? GetFlowerStand(int flowerStandId) =>
        GetFlowerStandOrNull(flowerStandId) ?? DataFault.Report<FlowerStandEntity>($"存在しないフラワースタンドのid({flowerStandId})が指定されました");

    public void Update(FlowerStandEnhanceResponse response)
    {
        Take(response.flower_stands, response.remaining_enhance_count);
        Broker.Default.Publish(new UpdateFlowerStandMessage(response.flower_stand));
        Broker.Default.Publish(new UpdateFlowerStandEntityMessage());
    }

    public void AddFlowerStand(FlowerStandEntity flowerStand, bool isNotifyMessage)
    {
        // Matched by id, so a stand that is already held is replaced and not listed twice.
        flowerStands.ReplaceOrAdd(flowerStand, stand => stand.flower_stand_id);
        if (isNotifyMessage)
            Broker.Default.Publish(new AddFlowerStandMessage(flowerStand));
    }

    public void LeaveGuild()
    {
        IsLeft = true;
        // Lowers the level-up marks, so IsLevelUp is false from here on unless a new stand brings
        // one.
        FinishLevelUp();
    }

    public void FinishLevelUp() => flowerStands.ForEach(stand => stand.is_level_up = false);

    void Take(FlowerStandEntity[] stands, int remainingEnhanceCount)
    {
        // Sends no message per stand; the caller announces the whole, if at all.
        foreach (var stand in stands)
            AddFlowerStand(stand, isNotifyMessage: false);
        RemainingEnhanceCount = remainingEnhanceCount;
    }
}
