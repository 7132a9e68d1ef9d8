/*
 * Shows one of two picture loaders: each setup switches its own node on and the other off. The
 * item line and the time line are filled by separate calls, and stay shown until the caller hides
 * them through ItemInfoGo and RemainingTimeGo.
 */
namespace Pellox.Common;

/// <summary>A poster from a delivered file or from the web. Its lines for an item and for the time left stay hidden until set.</summary>
public sealed class CommonBanner : Component
{
    public CommonPushButton button = null!;
    public UITextureLoader textureLoader = null!;
    public InstantUrlImageLoader instantUrlImageLoader = null!;
    public Node itemInfoObject = null!;
    public CommonItemIcon itemIcon = null!;
    public Text itemPossesionText = null!;
    public Node remainingTimeObject = null!;
    public Text remainingTimeText = null!;

    public CommonPushButton Button => button;
    public Node ItemInfoGo => itemInfoObject;
    public Node RemainingTimeGo => remainingTimeObject;
    public Text OverrideRemainingText => remainingTimeText;
    /// <summary>
    /// Knows only delivered files; it does not follow a picture from the web.
    /// </summary>
    public string CurrentTexturePath => textureLoader.CurrentCallPath;

    public void SetupTextureLoader(string path)
    {
        ShowSource(isWeb: false);
        // A path that the loader already holds is not loaded again, so repeating it only switches
        // the nodes.
        if (!textureLoader.Holds(path))
            textureLoader.LoadRawAsset(path, isResumeReload: false);
    }

    public void SetupUrlImageLoader(string imageUrl)
    {
        ShowSource(isWeb: true);
        instantUrlImageLoader.Get(imageUrl);
    }

    public void SetupItemInfo(ItemType itemType, int itemId, long possession)
    {
        itemInfoObject.SetActive(true);
        itemIcon.Setup(itemType, itemId, isResumeReload: false);
        itemPossesionText.Value = possession.ToRoundString();
    }

    public void SetupRemainingTime(DateTimeOffset endAt)
    {
        remainingTimeObject.SetActive(true);
        // Worked out once, so the text stands still until this is called again.
        remainingTimeText.Value = TimeUtility.GetRemainingTimeString(endAt);
    }

    void ShowSource(bool isWeb)
    {
        textureLoader.Node.SetActive(!isWeb);
        instantUrlImageLoader.Node.SetActive(isWeb);
    }
}
