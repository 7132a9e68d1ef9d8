/*
 * Lists the floors of one difficulty with their rewards and marks the cleared ones. A tab change
 * calls `Setup`, which replaces `floors` and resizes the scroll; the cells then read that array by
 * index.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What each floor pays, the highest first: of the night that is being played, or of both difficulties.</summary>
public sealed class TownGameEventEncoreEventRewardDialogLayer : ViewLayer<EncoreEventRewardProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    RaidEncoreEventQuestData[] floors = [];

    protected override void InitializeOnce()
    {
        scroll.Fill<EncoreEventRewardCell>(cell => cell.Setup(floors[cell.Index], IsCleared(floors[cell.Index])));
        // `Setup` has no other caller, so this listener must be in place before `Open` selects the
        // first tab.
        dialog.OnTabChanged.AddListener((index, isOn) =>
        {
            // Tab 0 stands for the difficulty with value 1, and the start tab below is found by
            // the reverse step.
            if (isOn)
                Setup((RaidEncoreEventDifficulty)(index + 1));
        });
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new(startTabIndex: (int)Properties.Difficulty - 1));
        dialog.SetTabGroupActive(!Properties.IsShowOnlySelectedDifficulty);
    }

    bool IsCleared(RaidEncoreEventQuestData floor) => Properties.ClearedQuestIds.Contains(floor.Id);

    void Setup(RaidEncoreEventDifficulty difficulty)
    {
        var group = RaidType.encore_event.ToGameEvent(Properties.EncoreEventId).AsRaidEncoreEvent()?.GetDifficultyGroup(difficulty);
        if (group is null)
            Log.Error($"encore_event_id:{Properties.EncoreEventId}のdifficulty:{difficulty}のものが難易度別クエストグループマスタから見つかりませんでした");
        // A missing group is logged and leaves an empty list instead of the floors of the previous
        // tab.
        floors = [.. (group?.Quests ?? []).OrderByDescending(floor => floor.FloorNumber)];
        scroll.Setup(floors.Length);
        // With the highest floor first, the first match is the highest cleared one: for floors 5
        // to 1 with 1, 2 and 3 cleared, the index is 2. With none cleared, -1 is passed.
        scroll.ScrollToReached(Array.FindIndex(floors, IsCleared));
    }
}

public sealed class EncoreEventRewardCell : InfiniteGridCell
{
    public Text questNameText = null!;
    public Node clearedOverlay = null!;
    [Prototype] public CommonItemTypeThumbnail thumbnailTemplate = null!;

    /// <summary>
    /// Created on first use, because the template is not yet assigned when the cell is constructed.
    /// </summary>
    ComponentPool Thumbnails => field ??= new(thumbnailTemplate);

    public void Setup(RaidEncoreEventQuestData floor, bool isCleared)
    {
        questNameText.Value = floor.Name;
        clearedOverlay.SetActive(isCleared);
        // The scroll reuses cells, so the icons of the floor shown before must go back first.
        Thumbnails.ReturnAll();
        foreach (var reward in floor.Rewards)
            Thumbnails.Get<CommonItemTypeThumbnail>().Setup(reward.ItemType, reward.ItemId, reward.ItemQuantity);
    }
}
