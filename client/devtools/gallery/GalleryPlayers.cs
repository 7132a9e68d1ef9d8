/*
 * Fills four kinds of player widget below this node from the game data and made-up numbers. Mate
 * builds a member for each row, and the choices form a group in which a toggle message leaves the
 * others off.
 */
namespace Pellox.Development;

/// <summary>Fills the widgets that show other players.</summary>
public sealed class GalleryPlayers : Component
{
    [Below] public List<ProfileThumbnailDetailCell> rows = [];
    [Below] public List<ProfileThumbnailCell> choices = [];
    [Below] public List<ProfileGuildInfo> guilds = [];
    [Below] public List<CommonMemberThumbnailFilter> filters = [];

    static MasterDataManager Tables => MasterDataManager.Current;

    protected override void OnCreated()
    {
        foreach (var (index, row) in rows.Index())
            row.Setup(Mate(index));
        // The first choice starts on, the first four are settable, and the frames repeat after
        // three: the choice at index 4 takes the frame at 1 and is not settable.
        foreach (var (index, choice) in choices.Index())
            choice.Setup(Tables.ProfileIcon[index].Id, Tables.ProfileIconFrame[index % 3].Id, isOn: index == 0, isSettable: index < 4);
        Broker.Default.Subscribe<UpdateSelectToggleCell>(message =>
        {
            foreach (var other in choices.Where(choice => choice != message.SelectCell))
                other.IsOn = false;
        }).AddTo(this);
        guilds[0].Setup(new() { guild_id = 213, name = LocalizationText.Get("devsheets.guild") });
        // Zip stops at the shorter side, so filters beyond the number of characters are left as
        // they are.
        foreach (var (filter, character) in filters.Zip(Tables.Character))
            filter.Initialize((character.Id, character.Name));
    }

    /// <summary>
    /// Later members are weaker and longer away: indexes 0, 1 and 2 give ranks 60, 43 and 26, and
    /// last logins 2, 32 and 62 hours ago. The rank stays above zero up to index 3.
    /// </summary>
    static GuildGuildMemberDetail Mate(int index) => new()
    {
        name = Tables.SubUnitAvatar[index * 7].Title,
        profile_icon_id = Tables.ProfileIcon[index + 5].Id,
        profile_icon_frame_id = Tables.ProfileIconFrame[index].Id,
        emblem_id = Tables.ProfileEmblem[index].Id,
        rank = 60 - 17 * index,
        role = index + 1,
        deck_total_battle_point = 412_000 / (index + 1),
        last_loggedin_at = ServerDateTime.Now.AddHours(-2 - 30 * index).ToString("O"),
    };
}
