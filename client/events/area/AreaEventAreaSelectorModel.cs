namespace Korvane.Town.Live.GameEvent;

/// <summary>The areas of a tour that can be seen, the latest first, and which of them have opened since the player last looked.</summary>
public sealed class AreaEventAreaSelectorModel
{
    public AreaEventAreaSelectorModel(AreaEventData areaEvent, int[] clearedQuestIds)
    {
        AreaModels = [.. areaEvent.Areas.Where(area => area.IsViewable()).OrderByDescending(area => area.DisplayOrder)
            .Select(area => new AreaEventAreaCellModel(area))];
        Refresh(clearedQuestIds);
    }

    public AreaEventAreaCellModel[] AreaModels { get; }
    public AreaEventAreaCellModel[] Playable => Array.FindAll(AreaModels, area => !area.IsLocked);

    /// <summary>Those whose opening is still to be shown. A first area that stands alone has none.</summary>
    public AreaEventAreaCellModel[] NewlyOpened =>
        Playable is [_, _, ..] playable ? Array.FindAll(playable[..^1], area => !Viewed.Contains(area.Area.Id)) : [];

    /// <summary>Where the player stands when the news of an opening comes.</summary>
    public AreaEventAreaCellModel? PrevFocusModel => Playable.Except(NewlyOpened).FirstOrDefault();

    static IReadOnlyList<int> Viewed => ViewedIds.Load(PlayerPrefsKeys.AreaOpen).Ids;

    public void Refresh(int[] clearedQuestIds) => Array.ForEach(AreaModels, area => area.Refresh(clearedQuestIds));

    public void SaveToViewedCurrentOpenedAreas() =>
        ViewedIds.Save(PlayerPrefsKeys.AreaOpen, areaEventId: 0, [.. Viewed, .. Playable.Select(area => area.Area.Id)]);
}
