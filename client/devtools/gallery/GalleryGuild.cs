/*
 * On start it fills a contents scroll, a reward cell and a line of sort labels; its other methods
 * pass a view name, an index or a camera mode on to the guild's code.
 */
using Korvane.Town.Guild;
using Korvane.Town.Guild.GuildRaid;

namespace Pellox.Development;

/// <summary>The guild's parts that no screen uses.</summary>
public sealed class GalleryGuild : Component
{
    public GuildContentsScroll contents = null!;
    public GameEventGuildEndRewardCell reward = null!;
    public Text sortText = null!;

    public void Open(string viewName) => GuildUtility.OpenView(viewName);

    public void Scroll(int index) => contents.SelectCell(index);

    public void Look(GuildRaidDisplayMode mode) => Broker.Default.Publish(new GuildRaidChangeCameraMessage(mode));

    protected override void OnStart()
    {
        // Without a GuildRaidEntity in the repository the scroll stays unfilled, while the reward
        // and the labels are set either way.
        if (EntityRepository.GetOrNull<GuildRaidEntity>() is not null)
            contents.Setup([new(GuildContentsType.GuildRaid), new(GuildContentsType.ComingSoon), new(GuildContentsType.ComingSoon)]);
        reward.Setup(new() { type = (int)ItemType.medal, id = GuildUtility.MedalId, quantity = 20 });
        sortText.Value = string.Join(" / ", Enum.GetValues<GuildIconSortManager.SortType>().Select(GuildIconSortManager.GetSortLabel));
    }
}
