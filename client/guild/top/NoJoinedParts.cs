/*
 * Lists suggested guilds for a player without one and lets them search by number. Requests go out
 * through RequestGuildList, and a good answer leads to SetupScroll, which takes the array from the
 * entity into guilds; the grid's cells read it by index. Search and the error handler only publish
 * on the Town's broker, where TownGuildTopLayer picks the messages up.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Guild;

/// <summary>The ways into a guild: one of the suggestions, a number, or founding one.</summary>
public sealed class NoJoinedParts : Component
{
    public CommonTextField searchInputField = null!;
    public CommonPushButton searchButton = null!;
    public Price price = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;

    /// <summary>
    /// The array on show. It has to be set before the grid is given its length, because the cells
    /// index into it.
    /// </summary>
    GuildGuildSuggestion[] guilds = [];

    public static bool HasCachedList => EntityRepository.GetOrNull<GuildListEntity>() is not null;

    public void InitializeRequest()
    {
        HideScroll();
        RequestGuildList([]);
    }

    public void HideScroll()
    {
        gridScroll.Node.SetActive(false);
        goEmptyMessage.SetActive(false);
    }

    /// <summary>After an unloading nothing is listed. A list that still stands keeps its place.</summary>
    public void ShowCachedList()
    {
        // Compares array references, not contents: a replaced array is set up again from the top,
        // the same one is left alone.
        if (HasCachedList && EntityRepository.Get<GuildListEntity>().Guilds != guilds)
            SetupScroll();
    }

    /// <summary>
    /// Excludes the guilds listed now, not those of earlier rounds.
    /// </summary>
    public void RequestOthers() => RequestGuildList([.. guilds.Select(guild => guild.guild_info.guild_id)]);

    public void Search()
    {
        // Empty text, letters and numbers too large for a long all fail to parse and end in the
        // toast.
        if (long.TryParse(searchInputField.InputText, out var guildId))
            TownBroker.Current.Publish(new RequestGuildInformationMessage(guildId));
        else
            this.ShowLocalizedToast("guild.search.number");
    }

    /// <summary>For a player who was let in while they were still looking.</summary>
    public static void TellIfAlreadyJoined(ErrorData error, string route)
    {
        if (error.NameType == ErrorNameType.KorvaneGuildGuildAlreadyJoinedError)
        {
            TownBroker.Current.Publish(new GuildAlreadyJoinedMessage(
                LocalizationText.Get($"{route}-Error-Title"), LocalizationText.Get($"{route}-GuildAlreadyJoinedError-Message")));
        }
    }

    protected override void OnCreated()
    {
        searchButton.SetColor(false);
        searchInputField.InputField.ValueChanged.AddListener(() => searchButton.SetColor(searchInputField.InputText is not ""));
        searchInputField.InputField.Submitted.AddListener(Search);
        price.SetupCost(CommonSettingType.create_guild_price.ToValue(), ItemType.hime);
        gridScroll.Fill<GuildCell>(cell => cell.Setup(guilds[cell.Index]));
        TownBroker.Current.Subscribe<GuildJoinResponseMessage>(_ => gridScroll.Refresh()).AddTo(this);
    }

    void RequestGuildList(long[] excludeGuildIds) => this.Send(
        new GuildListRequest { exclude_guild_ids = excludeGuildIds }, _ => SetupScroll(), error => TellIfAlreadyJoined(error, "GuildList"));

    void SetupScroll()
    {
        guilds = EntityRepository.Get<GuildListEntity>().Guilds;
        goEmptyMessage.SetActive(guilds is []);
        gridScroll.Node.SetActive(guilds is not []);
        gridScroll.Setup(guilds.Length);
        gridScroll.ScrollToTop();
    }
}
