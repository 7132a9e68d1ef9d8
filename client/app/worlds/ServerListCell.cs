/*
 * Fills one cell of a world list from a ServerListModel. Setup can run many times on the same
 * cell, so it sets each part on or off rather than only on. It also stores the click action, which
 * the single listener added in OnCreated looks up at the moment of the click.
 */
namespace Pellox.Title;

/// <summary>A world in a list. The layout decides which of the facts it shows: those of the world, or those of the troupe there.</summary>
public sealed class ServerListCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Text placeText = null!;
    public Text playerNameText = null!;
    public Node goLimitPlayWorld = null!;
    /// <summary>
    /// The nullable parts may be missing from a layout, and Setup then skips them.
    /// </summary>
    public Text? worldNameText;
    public Text? rankText;
    public ProfileThumbnail? profileThumbnail;
    public Node? goMainWorld;
    public Node? goRecommendTag;
    public Node? goFullTag;
    public Node? goNewTag;
    public Node? goReceived;

    Action? clicked;

    static int DefaultProfileIconFrameId => MasterDataManager.Current.InitialItems
        .FirstOrDefault(item => item is { ItemType: ItemType.profile_icon_frame, SetNumber: not 0 })?.ItemId ?? 0;

    public void Setup(ServerListModel model, bool isSelected, Action<ServerListModel> onClick)
    {
        var world = model.World;
        // Replaced, not added, so a cell that is filled again answers for its latest model only.
        clicked = () => onClick(model);
        worldNameText?.Value = world.World?.Name ?? "";
        placeText.Format(world.World?.Name, world.Universal?.Name, world.World?.ApplicationRegion.ToRegionTypeText());
        playerNameText.Value = RichText.Escape(world.player_name);
        rankText?.Node.SetActive(model.IsCreatedAccount);
        profileThumbnail?.Node.SetActive(model.IsCreatedAccount);
        // The thumbnail is filled inside this test too, so a layout that shows one needs the rank
        // text as well.
        if (model.IsCreatedAccount && rankText is not null
            && MasterDataManager.Current.ProfileIcon.FirstOrDefaultWithErrorLog(world.profile_icon_id) is { } icon)
        {
            rankText.Format(world.player_rank, icon.Name);
            profileThumbnail?.SetupIconById(icon.Id);
            profileThumbnail?.SetupIconFrameById(DefaultProfileIconFrameId);
        }
        goMainWorld?.SetActive(model.IsMainWorld);
        goLimitPlayWorld.SetActive(model.IsLimitPlayWorld);
        goRecommendTag?.SetActive(model is { IsRecommend: true, IsCreatedAccount: false, IsLimitPlayWorld: false });
        goFullTag?.SetActive(world.is_full);
        goNewTag?.SetActive(world.is_new);
        goReceived?.SetActive(model.IsReceived);
        // A full world keeps its colour for a player who has a troupe there, and loses it for a
        // newcomer. The colour does not decide what a click does; that is left to the callback.
        button.SetColor(!model.IsReceived && (model.IsCreatedAccount || !world.is_full));
        button.SetStateOn(isSelected);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => clicked?.Invoke());
}
