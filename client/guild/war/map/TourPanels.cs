using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>On the player's own map: the group, who is still free, and the places that the guild holds.</summary>
public sealed class OwnTourInformation : Component
{
    public Text tourIdText = null!;
    public Text remainingMemberCountText = null!;
    public Text siteCountText = null!;

    public void Setup(int tourId)
    {
        tourIdText.Set(tourId);
        UpdateUI();
    }

    protected override void OnCreated()
    {
        this.OnOwnerChanged(_ => UpdateUI());
        this.OnVessa<VessaReceivedUpdatePlayerUnitsMessage>(_ => UpdateUI());
    }

    void UpdateUI()
    {
        remainingMemberCountText.Set(War.GetRemainingMemberCount());
        siteCountText.Set(War.GetSiteCount());
    }
}

/// <summary>The week's favourites, and the way to what they bring.</summary>
public sealed class RecommendMemberInformation : Component
{
    public CommonPushButton button = null!;
    [Below] public List<BonusCharacterThumbnail> memberThumbnails = [];

    public void Setup() => memberThumbnails.Deal(BonusCharacters, (thumbnail, row) => thumbnail.Setup(row.CharacterId, ""));

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownGvgBonusCharacterDialog"));
}
