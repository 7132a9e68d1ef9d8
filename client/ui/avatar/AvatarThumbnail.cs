/*
 * Draws one unit in a grid cell from a model and reports clicks and holds on it. Setup stores the
 * ids, loads the picture, then sets frame, selection and marks; parts that a layout lacks are null
 * and skipped. The subscriptions are made once, when the cell is created, and read the stored ids
 * at the time of the click, so they follow whichever unit was set up last. Clicks go out as a
 * broker message, or open a player's card if a profile has been given.
 */
namespace Pellox.Common;

/// <summary>
/// Published on a click when no profile is set; it carries the cell itself, so a receiver can tell
/// apart two cells that show the same unit.
/// </summary>
public readonly record struct AvatarThumbnailClickMessage(int SubUnitId, int PlayerSubUnitId, AvatarThumbnail AvatarThumbnail);

public readonly record struct AvatarThumbnailHoldMessage(int SubUnitIdId, int PlayerSubUnitId, AvatarThumbnail AvatarThumbnail);

/// <summary>
/// A unit's face in its frame, with the marks that its layout has room for. Its states are on (chosen), grey, fragment, awakened,
/// liteAwakened, support for a place in the wings, and named while its caption is a name.
/// </summary>
public sealed class AvatarThumbnail : InfiniteGridCell
{
    public UITextureLoader thumbnail = null!;
    public AvatarRarityBase frame = null!;
    public UnitRarityIcon rarityIcon = null!;
    public WeaponTypeIcon weaponTypeIcon = null!;
    public UnitTalentIcon? talentIcon;
    public Text? sortValueText;
    public Node? selectCheck;
    public Text? selectNumberText;
    public Node? teamRoot;
    public Text? teamNumberText;
    public Node? linkSkillUnitIcon;
    public Node? setupUnitIcon;
    public Node? earnUnitIcon;
    public Text? breedLvText;
    public Text? breedCoolTimeText;
    public Text? insertedCoolTimeText;
    public Text? quantityText;
    public CommonHoldButton? holdButton;

    /// <summary>Marks that share a place: only the first that applies is shown.</summary>
    public List<Node> priorityObjects = [];

    int subUnitId;
    int playerSubUnitId;
    /// <summary>
    /// Setup doesn't touch it, so it stays in force until SetupProfile is called with null.
    /// </summary>
    IOtherPlayerProfile? playerProfile;
    GameMode gameMode;

    public void Setup(IAvatarThumbnail model, bool isResumeReload = true, bool isFadeAnimation = true)
    {
        (subUnitId, playerSubUnitId) = (model.UnitId, model.PlayerSubUnitId);
        // A path given by the model replaces the picture that would be found by the unit's id.
        if (string.IsNullOrEmpty(model.OverrideRawAssetsPath))
            thumbnail.Show(PathType.AvatarThumbnail, subUnitId, isResumeReload, isFadeAnimation);
        else
            thumbnail.LoadRawAsset(model.OverrideRawAssetsPath, isResumeReload, isFadeAnimation);

        SetRarity(model.AvatarRarity);
        weaponTypeIcon.Node.SetActive(model.WeaponType is not null);
        if (model.WeaponType is { } weapon)
            weaponTypeIcon.Setup(weapon, model.ElementType ?? UnitElementType.none);

        Node.SetState("fragment", model.IsFragment);
        ShowSelection(model.SelectInfo);
        // A fragment passes null, which switches off what an earlier unit may have left on,
        // instead of skipping the marks.
        ShowMarks(model.IsFragment ? null : model);
        // Last, since the mark of the place takes some of its room.
        sortValueText?.SetPerformerName(model.SortValue);
    }

    /// <summary>Without a rarity it has the paper frame and no stars.</summary>
    public void SetRarity(AvatarRarity? rarity)
    {
        frame.Setup(rarity is null or AvatarRarity.none ? AvatarRarity.n : rarity.Value);
        rarityIcon.Setup(rarity ?? AvatarRarity.none);
    }

    /// <summary>With a profile, a click opens that player's card instead of publishing a message.</summary>
    public void SetupProfile(IOtherPlayerProfile? playerProfile, GameMode gameMode) =>
        (this.playerProfile, this.gameMode) = (playerProfile, gameMode);

    /// <summary>
    /// Zero is shown as a number; SetOrHide hides only null and empty text.
    /// </summary>
    public void SetQuantity(long quantity) => quantityText?.SetOrHide(quantity);

    protected override void OnCreated()
    {
        holdButton?.OnClicked.Subscribe(_ => OnClick()).AddTo(this);
        holdButton?.OnHoldOnce
            .Subscribe(_ => Broker.Default.Publish(new AvatarThumbnailHoldMessage(subUnitId, playerSubUnitId, this))).AddTo(this);
    }

    void OnClick()
    {
        if (playerProfile is null)
            Broker.Default.Publish(new AvatarThumbnailClickMessage(subUnitId, playerSubUnitId, this));
        else
            this.PushProfile(playerProfile.PlayerId, playerProfile.WorldId, gameMode, isFromChat: false);
    }

    void ShowSelection(SelectInfo? selection)
    {
        // Without selection info the cell can be pressed and is neither grey nor chosen.
        holdButton?.Button.IsInteractable = selection?.IsInteractable ?? true;
        Node.SetState(States.Grey, selection is { IsGrayout: true });
        Node.SetState(States.On, selection is { IsEnable: true });
        // Check mark and number exclude each other: the same flag decides which appears, and
        // without selection info both are hidden.
        selectCheck?.SetActive(selection is { IsDisplayNumber: false });
        selectNumberText?.SetOrHide(selection is { IsDisplayNumber: true } ? selection.Number : null);
    }

    void ShowMarks(IAvatarThumbnail? unit)
    {
        Node.SetState("awakened", unit is { IsAwakened: true });
        Node.SetState("liteAwakened", unit is { IsLiteAwakened: true });
        talentIcon?.Setup(unit?.TalentType ?? UnitTalentType.normal);
        ShowTeam(unit?.TeamInfo);
        // A name needs the whole caption.
        Node.SetState("named", unit?.SortValue is { Length: > 0 } caption && !caption.Any(char.IsDigit));
        // Level 0 counts as none and hides the text.
        breedLvText?.SetOrHide(unit?.BreedInfo is { BreedLv: > 0 and var level } ? level : null);
        ShowWait(breedCoolTimeText, unit?.BreedInfo?.BreedCoolDownTimeSpan);
        ShowWait(insertedCoolTimeText, unit?.InsertedInfo?.CoolTimeSpan);

        var isTaken = false;
        // Runs after the marks above have been switched, since it reads their active state. If the
        // second and third of three are on, the second stays and the third goes off, because the
        // list's order is the priority.
        foreach (var mark in priorityObjects)
        {
            mark.SetActive(mark.ActiveSelf && !isTaken);
            isTaken |= mark.ActiveSelf;
        }
    }

    void ShowTeam(TeamInfo? team)
    {
        // Hidden both without a team and for one that is waiting.
        teamRoot?.SetActive(team is { TeamType: not TeamType.Waiting });
        // Positions count from 0, so the first place reads 1; without a team the sum is null.
        teamNumberText?.Set(team?.TeamPosition + 1);
        Node.SetState("support", team is { TeamType: TeamType.Support });
        linkSkillUnitIcon?.SetActive(team is { IsLinkUnit: true });
        setupUnitIcon?.SetActive(team is { IsSetupUnit: true });
        earnUnitIcon?.SetActive(team is { IsEarnUnit: true });
    }

    static void ShowWait(Text? text, TimeSpan? wait)
    {
        // Comparing a null wait gives false, so no wait and one that has run out both hide the
        // text.
        text?.Node.SetActive(wait > TimeSpan.Zero);
        // Total hours are passed separately because a span's own hour part starts again after a
        // day: for 30 hours and 15 minutes it is 6, while the first argument is 30.
        if (wait is { Ticks: > 0 } left)
            text?.Format((int)left.TotalHours, left);
    }
}
