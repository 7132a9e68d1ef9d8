/*
 * Shows a guild's icon with its background and, on a click, requests the guild's detail and pushes
 * a dialog with the reply. Setup remembers the guild for that click, switches the button and loads
 * both images. SetupIcon can also be called alone with two ids, and then the remembered guild
 * stays as it was.
 */
namespace Pellox.Common;

/// <summary>A guild's crest. With its button on, a click fetches the guild and opens its dialog.</summary>
public sealed class GuildThumbnail : Component
{
    public UITextureLoader guildIconLoader = null!;
    public UITextureLoader guildIconBackgroundLoader = null!;
    public CommonPushButton button = null!;
    public bool isDetailDailogAutoCloseWhenJoined;

    IGuild? guild;

    public void Setup(IGuild guild, bool isButtonActive)
    {
        this.guild = guild;
        button.Node.SetActive(isButtonActive);
        SetupIcon(guild.IconId, guild.IconBackGroundId);
    }

    public void SetupIcon(int iconId, int iconBackgroundId, bool isResumeReload = true, bool isFadeAnimation = true)
    {
        var tables = MasterDataManager.Current;
        // An unknown icon id ends the method before the background is looked up, so neither image
        // changes. An unknown background id leaves only the background unchanged.
        if (tables.GuildIcon.FirstOrDefaultWithErrorLog(iconId) is not { } icon)
            return;
        guildIconLoader.Show(PathType.GuildThumbnailFore, icon.ResourceId, isResumeReload, isFadeAnimation);
        if (tables.GuildIconBackground.FirstOrDefaultWithErrorLog(iconBackgroundId) is { } background)
            guildIconBackgroundLoader.Show(PathType.GuildThumbnailBack, background.ResourceId, isResumeReload, isFadeAnimation);
    }

    public void SetButtonIsInteractable(bool isInteractable) => button.IsInteractable = isInteractable;

    /// <summary>
    /// Clicks before the first Setup are dropped here, which is what OpenDetail's use of guild!
    /// rests on.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.Where(_ => guild is not null).Subscribe(_ => OpenDetail()).AddTo(this);

    /// <summary>
    /// The guild id is read at the click, the auto-close flag only when the reply arrives.
    /// </summary>
    void OpenDetail() =>
        this.Send(new GuildDetailRequest { guild_id = guild!.GuildId }, detail => ViewDirector.Current.Push(
            "TownGuildInformationDialog",
            new GuildInformationProperties { GuildDetail = detail, IsAutoCloseWhenJoined = isDetailDailogAutoCloseWhenJoined }));
}
