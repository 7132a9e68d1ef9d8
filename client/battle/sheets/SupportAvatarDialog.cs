/*
 * Groups the given units by owner when opened, one tab per group, and lists the chosen owner's
 * units that are still in reserve. The reserve check runs at each refresh, so the list shrinks as
 * units leave while the tabs stay as they were.
 */
namespace Korvane.Town.Battle;

/// <summary>Who still waits in one side's Wings, with a tab for each owner if there are several.</summary>
public sealed class SupportAvatarDialog : AvatarDialogBase
{
    public InfiniteGridScroll list = null!;
    public Node emptySupport = null!;

    IGrouping<string, Avatar>[] owners = [];
    Avatar[] targetAvatars = [];

    public void Open(Avatar[] avatars)
    {
        // Groups keep the order in which owners first appear, so a tab's index is also the index
        // into owners.
        owners = [.. avatars.GroupBy(avatar => avatar.UserInfo.owner_id)];
        Show();
        // Without any units there is still one tab, with no title; Refresh then finds no owner and
        // shows the empty notice.
        dialog.Open(new Parameters
        {
            ContentParameters = [.. owners.Select(owner => new ContentParameters(null, RichText.Escape(owner.First().UserInfo.owner_name)))
                .DefaultIfEmpty(new(null))],
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Fill<AvatarThumbnail>(face => face.Setup(new AvatarThumbnailModel(targetAvatars[face.Index])
        {
            TeamInfo = new(TeamType.Support, face.Index),
            SortValue = targetAvatars[face.Index].Name,
        }));
        dialog.OnTabChanged.AddListener((_, isOpen) =>
        {
            if (isOpen)
                Refresh();
        });
        this.WhileShowing<UpdateAvatarThumbnail>(_ =>
        {
            // Redraws only once a listed unit has left the reserve; other updates leave the list
            // as it is.
            if (Array.Exists(targetAvatars, avatar => avatar.FieldType != Constants.FieldType.Reserve))
                Refresh();
        });
    }

    void Refresh()
    {
        var owner = owners.ElementAtOrDefault(dialog.ViewTabIndex);
        // Replaced before list.Setup, because the cells index into this array.
        targetAvatars = [.. owner?.Where(avatar => avatar.FieldType == Constants.FieldType.Reserve) ?? []];
        list.Setup(targetAvatars.Length);
        emptySupport.SetActive(targetAvatars is []);
    }
}
