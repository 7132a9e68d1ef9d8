namespace MasterData;

/// <summary>A beginner, campaign or comeback bonus. Dates are unset where the kind has none.</summary>
public interface ICampaignLoginBonus
{
    int Id { get; }
    DateTimeOffset StartAt { get; }
    DateTimeOffset EndAt { get; }
    int ResourceId { get; }
    int ThumbnailId { get; }
    ICampaignLoginBonusReward[] Rewards { get; }
    string Name { get; }
    bool IsOneDay { get; }
}

public interface ICampaignLoginBonusReward : IReward
{
    int Id { get; }

    /// <summary>The login day, counted from 1.</summary>
    int Day { get; }

    DateTimeOffset StartAt { get; }
}
