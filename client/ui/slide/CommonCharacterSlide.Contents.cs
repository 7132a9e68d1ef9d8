/*
 * Decides which gallery entry, and through it which unit, stands for the selected character, then
 * fills the words and starts the picture loaders. UpdateUI stores the choice in selectGallery, and
 * LoadPictures and SelectSubUnitId read it, so UpdateUI has to run before a transition starts. The
 * transition then polls IsLoading until the pictures are ready.
 */
namespace Pellox.Common;

public partial class CommonCharacterSlide
{
    public List<AvatarLargeMask> portraits = [];
    public UITextureLoader? background;
    public UITextureLoader? logo;

    /// <summary>They take the character's colour.</summary>
    public List<Graphic> silhouetteImages = [];

    /// <summary>The archive's words over the picture.</summary>
    public Node? ui;

    public Text? titleText;
    public Text? characterNameText;
    public CommonBadge? rankUpBadge;
    public CommonBadge? specialBadge;
    public CommonProfileInformation? profileInformation;
    public int firstRuleResourceId = 101;
    public int leftRuleResourceId = 998;
    public int rightRuleResourceId = 999;

    GalleryData? selectGallery;

    public Node? UI => ui;
    /// <summary>
    /// 0 while no gallery with a unit is chosen.
    /// </summary>
    public int SelectSubUnitId => selectGallery?.SubUnit?.Id ?? 0;

    /// <summary>How the player stands with the character.</summary>
    public string Title { get; private set; } = "";

    static ArchiveEntity? Archive => EntityRepository.GetOrNull<ArchiveEntity>();

    /// <summary>Chooses the unit in which the character appears, and writes the words.</summary>
    public void UpdateUI()
    {
        selectGallery = ChooseGallery();
        // Without a unit the earlier words stay as they were.
        if (selectGallery?.SubUnit is not { } subUnit)
            return;
        characterNameText?.Set(subUnit.Character?.Name);
        // An active profile panel takes the place of the rank. In download mode the rank is
        // skipped even if there is no panel, and Title keeps its value.
        if (isDownload || profileInformation is { IsActive: true })
            profileInformation?.Setup(subUnit);
        else
            ShowRank(subUnit);
    }

    GalleryData? ChooseGallery()
    {
        var chosen = Archive?.GetSelectCharacterGallery(SelectCharacterId)?.Gallery;
        // The archive's choice counts, but in download mode only if its unit is enabled for the
        // region; otherwise the default gallery of the character is used.
        if (chosen is not null && (!isDownload || chosen.SubUnit is { IsEnabledRegion: true }))
            return chosen;
        var usual = MasterDataManager.Current.Gallery.FromCharacterId(SelectCharacterId).FirstOrDefault(gallery => gallery.IsDefault);
        if (usual is null)
            Log.Error($"UpdateSelectGallery: characterId:{SelectCharacterId}でis_defaultのSubUnitが1体も設定されていませんでした。");
        return usual;
    }

    void ShowRank(SubUnitData subUnit)
    {
        var record = Archive?.GetCharacterRank(SelectCharacterId);
        // The record's title for this weapon type comes first, then the name of the first rank in
        // the master data, then an empty text.
        Title = record?.GetTitle(subUnit.WeaponType) ?? MasterDataManager.Current.CharacterRank.FirstOrDefault()?.Name ?? "";
        titleText?.Set(Title);
        rankUpBadge?.SetActive(record is { HasRankUp: true });
        specialBadge?.SetActive(ArchiveBadgeManager.IsNewStillBadgeInfoList(PhotoType.Unit, SelectCharacterId));
    }

    void LoadPictures(TransitionType type)
    {
        // The transition still plays then, over the pictures that are already there.
        if (selectGallery is not { } gallery)
            return;
        var rule = type switch
        {
            TransitionType.Left => leftRuleResourceId,
            TransitionType.Right => rightRuleResourceId,
            _ => firstRuleResourceId,
        };
        frozen.rule.Show(PathType.ArchiveRule, rule, isResumeReload: false, isFadeAnimation: false);
        background?.Show(PathType.CharacterArchiveBg, gallery.BgResourceId, isResumeReload: false, isFadeAnimation: false);
        logo?.Show(PathType.CharacterArchiveLogo, gallery.LogoResourceId, isResumeReload: false, isFadeAnimation: false);
        portraits.ForEach(portrait => portrait.Setup(gallery.SubUnitId));
        // Only the colour comes from the gallery; each image keeps its own alpha.
        silhouetteImages.ForEach(image => image.Color = gallery.EffectColor.WithAlpha(image.Color.Alpha));
    }

    bool IsLoading() => IsLoading(frozen.rule) || IsLoading(background) || IsLoading(logo)
        || portraits.Exists(static portrait => IsLoading(portrait.textureLoader));

    // One that was given no path never calls back.
    static bool IsLoading(UITextureLoader? loader) => loader is { HasLoading: true, CurrentCallPath.Length: > 0 };
}
