/*
 * Shows events as banners to choose from. The model reads its values from the event on each
 * access, and the cell draws them. A click only publishes the cell's Index; the highlight follows
 * the selectIndex passed to the next UpdateCell.
 */
namespace Korvane.Town.LimitedBonus;

/// <summary>On the Town's broker.</summary>
public readonly record struct LimitedBonusSelectBannerMessage(int Index);

/// <summary>An event, with the skills that bring it a bonus.</summary>
public sealed record BonusEventBannerModel(IGameEvent Event)
{
    public RaidType RaidType => Event.RaidType;
    public int RaidId => Event.Id;
    public string EventName => Event.NameOneliner();
    /// <summary>
    /// Each read builds a new array, so keep the result when it is needed repeatedly.
    /// </summary>
    public MemoriaSkillData[] MemoriaSkills => [.. RaidType.MemoriaBonusSkills(RaidId)];
    public bool IsOutOfDate => !ServerDateTime.IsValidWith(Event.StartAt ?? default, Event.EndAt ?? default);
}

public sealed class BonusEventBannerCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text eventNameText = null!;

    public void UpdateCell(BonusEventBannerModel model, int selectIndex)
    {
        eventNameText.Set(model.EventName);
        Node.SetState(States.On, Index == selectIndex);
        // A refill with an unchanged path skips the loader, so a mere change of selection does not
        // set the banner up again.
        if (model.RaidType.GetBannerRawAssetsPath(model.RaidId) is var path && path != banner.CurrentTexturePath)
            banner.SetupTextureLoader(path);
    }

    protected override void OnCreated() =>
        banner.Button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new LimitedBonusSelectBannerMessage(Index)));
}
