/*
 * Carries what the result page needs from the screen that opens it. A caller fills either
 * BattleResponse, or SkipResult together with SkippedQuest, and Open pushes the page with this
 * object as its properties. The OpenResult extensions do this from the answer of a battle pop-up.
 */
using Korvane.Town.Battle;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Either a battle or a skip. The result hands it back when it closes.</summary>
public sealed class GameEventLiveResultProperties : Properties
{
    public const string ViewName = "TownGameEventLiveResultLayer";

    /// <summary>
    /// The overrides and the quest name live in the keyed store of Properties, so getter and setter
    /// must use the same key; the members further down are plain properties.
    /// </summary>
    public string? OverridePlayerName { get => Get<string>("KeyOverridePlayerName"); set => Set("KeyOverridePlayerName", value); }
    public string? QuestName { get => Get<string>("KeyQuestName"); set => Set("KeyQuestName", value); }

    public IOtherPlayerProfile? OverridePlayerProfile
    {
        get => Get<IOtherPlayerProfile>("KeyOverridePlayerProfile");
        set => Set("KeyOverridePlayerProfile", value);
    }

    public Dictionary<int, string>? OverrideThumbnailInfo
    {
        get => Get<Dictionary<int, string>>("KeyOverrideThumbnailInfo");
        set => Set("KeyOverrideThumbnailInfo", value);
    }

    public IGameEventBattleResponse? BattleResponse { get; set; }
    public GameEventSkipResult? SkipResult { get; set; }
    public GameEventQuestRef? SkippedQuest { get; set; }
    public bool IsPopToEventTop { get; set; }

    public bool IsSkipResult => SkipResult is not null;

    /// <summary>The battle has used up the last try.</summary>
    public bool IsOutOfTries => BattleResponse?.ChallengeCount is { is_unlimited: false, remaining_count: < 1 };

    public void Open() => ViewDirector.Current.Push(ViewName, this);
}

public static class PopBattlePropertiesExtensions
{
    /// <summary>
    /// The answer already holds a built result, so it only needs opening.
    /// </summary>
    public static void OpenResult(this PopGameEventCorpsChoiceProperties answer) => answer.Result.Open();

    /// <summary>
    /// The right-hand player's name becomes the quest name, and the left-hand overrides become
    /// those of the player.
    /// </summary>
    public static void OpenResult(this PopRaidBattleProperties answer, bool isPopToEventTop = false) => new GameEventLiveResultProperties
    {
        BattleResponse = answer.BattleResponse,
        OverridePlayerName = answer.OverrideLeftPlayerName,
        OverridePlayerProfile = answer.OverrideLeftPlayerProfile,
        QuestName = answer.RightPlayerName,
        OverrideThumbnailInfo = answer.OverrideThumbnailInfo,
        IsPopToEventTop = isPopToEventTop,
    }.Open();
}
