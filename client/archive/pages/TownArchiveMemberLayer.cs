/*
 * Shows one character at a time and opens the views for their rank, voices, plates and 3D viewer.
 * The slide owns the selection: CharacterId and SubUnitId are read from it, and OnSelectionChange
 * redraws the texts and buttons after each turn of the page. Buttons added through WhenAtRest do
 * nothing while the slide moves. The profile and the unit panel lie over the page, and OnBack
 * closes them before it leaves.
 */
namespace Korvane.Town.Archive;

/// <summary>One performer's page of the Scrapbook, which leads to all that it holds of them. A swipe or an arrow turns the page.</summary>
public sealed class TownArchiveMemberLayer : ViewLayer<TownArchiveMemberProperties>
{
    public CommonCharacterSlide characterSlide = null!;
    public CommonProfileInformation whoIsWho = null!;
    public ArchiveGalleryChoice galleryChoice = null!;
    public ArchiveIcon rankUpButtonIcon = null!;
    public Text roleText = null!;
    public Text catchPhraseText = null!;
    public CommonPushButton previousButton = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton rankUpButton = null!;
    public CommonPushButton voiceButton = null!;
    public CommonPushButton specialButton = null!;
    public CommonPushButton profileButton = null!;
    public CommonPushButton unitChangeButton = null!;
    public CommonPushButton viewerButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>Seconds in which the page cannot be left, so that a stray second click does not shut it unseen.</summary>
    public float availableCloseWaitTime = 1.5f;

    bool canClose;

    public bool IsAnimationCompleted => characterSlide.IsCompleted;

    int CharacterId => characterSlide.SelectCharacterId;
    int SubUnitId => characterSlide.SelectSubUnitId;
    /// <summary>
    /// Fetched anew on each read, so code that needs the same list twice should keep it in a local.
    /// </summary>
    PhotoData[] Photos => Archive.GetPossessionStills(PhotoType.Unit, CharacterId);

    /// <summary>The unit whose voice can be heard: the one that is shown if the player has met it, else any that they have; or 0.</summary>
    int SpeakerId => UnitGalleryModel.GalleriesOf(CharacterId).Select(gallery => gallery.SubUnitId).Prepend(SubUnitId)
        .FirstOrDefault(UnitGalleryModel.IsEverOpened);

    static ArchiveEntity Archive => EntityRepository.Get<ArchiveEntity>();

    protected override void InitializeOnce()
    {
        WhenAtRest(previousButton, characterSlide.OnSwipePrevious);
        WhenAtRest(nextButton, characterSlide.OnSwipeNext);
        WhenAtRest(rankUpButton, OnRankDialog);
        WhenAtRest(voiceButton, OnVoice);
        WhenAtRest(specialButton, OnSpecial);
        WhenAtRest(viewerButton, OnClickViewer);
        WhenAtRest(profileButton, () => ShowProfile(true));
        WhenAtRest(unitChangeButton, () => galleryChoice.Open(CharacterId));
        whoIsWho.BackButton.OnClickUp.AddListener(() => ShowProfile(false));
        closeButton.OnClickUp.AddListener(OnBack);
        characterSlide.SetSelectionChanged(_ => OnSelectionChange());
        galleryChoice.OnChanged.AddListener(() =>
        {
            // The pictures are renewed first, then the texts and buttons that depend on the newly
            // chosen unit.
            characterSlide.OnUpdateTextures();
            OnSelectionChange();
        });
    }

    protected override void OnLayerAppearOnce()
    {
        int[] ids = [.. Archive.GetValidCharacterRanks().Select(rank => rank.CharacterId).Order()];
        // Without any valid character there is nothing to select, so the slide is never
        // initialized and the page closes itself.
        if (ids.Length == 0)
        {
            CloseViewWhenOnTop();
            return;
        }
        // Must come before OnSelectionChange, which reads the selection from the slide and writes
        // it over Properties.CharacterId.
        characterSlide.Initialize(ids, selectedCharacterId: Properties.CharacterId);
        characterSlide.UpdateUI();
        characterSlide.OnAnimation(CommonCharacterSlide.TransitionType.First);
        OnSelectionChange();
        SeType.ArchiveCharacterStart.Play();
        // Runs on unscaled time, so a changed game speed does not alter the wait.
        Timers.After(availableCloseWaitTime, () => canClose = true, Clock.Unscaled).AddTo(this);
    }

    /// <summary>
    /// A view opened from here may have changed ranks, plates or units, so the page is drawn again.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        characterSlide.UpdateUI();
        OnSelectionChange();
    }

    protected override void OnLayerExit() => characterSlide.ReleaseRenderTexture();

    /// <summary>
    /// Keeps a press during a turn of the page from acting on a selection that is still moving. The
    /// check is made at the press, not when the listener is added.
    /// </summary>
    void WhenAtRest(CommonPushButton button, Action action) => button.OnClickUp.AddListener(() =>
    {
        if (IsAnimationCompleted)
            action();
    });

    void OnSelectionChange()
    {
        // Keeps the arguments in step with the slide, so they name the character now in view.
        Properties.CharacterId = CharacterId;
        roleText.Value = MasterDataManager.Current.SubUnit.FirstOrDefault(SubUnitId)?.FirstAvatar?.Title ?? "";
        catchPhraseText.SetLocalizationKey(VoiceExtensions.WordsKey(CharacterId, VoiceExtensions.CatchPhrase));
        rankUpButtonIcon.Setup(CharacterId);
        // SetColor changes only the look here; the button can still be pressed, and OnVoice then
        // explains with a toast. The plate and viewer buttons work the same way.
        voiceButton.SetColor(SpeakerId != 0);
        specialButton.SetColor(Photos.Length > 0);
        viewerButton.SetColor(UnitGalleryModel.IsEverOpened(SubUnitId));
        // With a single gallery there is nothing to choose, so the button disappears.
        unitChangeButton.Node.SetActive(UnitGalleryModel.GalleriesOf(CharacterId).Length > 1);
    }

    void OnRankDialog() => ViewDirector.Push("TownArchiveCharacterRankDialog", new TownArchiveCharacterRankDialogProperties
    {
        SubUnitId = SubUnitId,
        CharacterId = CharacterId,
        CharacterName = MasterDataManager.Current.Character.FirstOrDefault(CharacterId)?.Name ?? "",
    });

    void OnVoice()
    {
        if (SpeakerId == 0)
            this.ShowLocalizedToast("UnitNotEverOpenedMessage");
        else
            ViewDirector.Push("TownArchiveVoice", new TownArchiveVoiceProperties { SubUnitId = SpeakerId });
    }

    void OnSpecial()
    {
        // Marks the character's content as seen even if there turns out to be no plate to show.
        ArchiveBadgeManager.UpdateCharacterContentCountBadge(CharacterId);
        // Matches only a list with at least one photo and keeps that same array for the download
        // and the full-screen view, which starts at the first.
        if (Photos is [var first, ..] photos)
        {
            ComponentLocator.Get<DownloadSpotView>().DownloadIfNeeded(photos.Select(photo => (photo.Id, ItemType.still)), () => ViewDirector
                .Push("TownArchiveStillFullScreen", new TownArchiveStillFullScreenProperties { SelectId = first.Id, Models = photos }));
        }
        else
            this.ShowLocalizedToast("TownArchiveSpecialStillDialogLayer-05");
    }

    void OnClickViewer()
    {
        if (!UnitGalleryModel.IsEverOpened(SubUnitId))
        {
            this.ShowLocalizedToast("UnitViewerOpenCondition-Toast");
            return;
        }
        // The viewer opens from the callback, once the unit's assets are there.
        ComponentLocator.Get<DownloadSpotView>().DownloadIfNeeded(
            [(DlcAssetType.Bundle, ResourcePaths.Format(PathType.AvatarWholeAssets, SubUnitId))],
            "GalleryViewerDownload-ConfirmMessage",
            () =>
            {
                // Remembered on the device: the setting is 0 at first, so the confirmation may not
                // be skipped; after one viewing it is 1 and may be.
                Settings.SetInt(PlayerPrefsKeys.ArchiveViewerViewedDownloadConfirm, 1);
                ViewDirector.Push("TownArchiveViewer", new ArchiveViewerProperties { SubUnitId = SubUnitId });
            },
            canSkipDownloadConfirm: Settings.GetInt(PlayerPrefsKeys.ArchiveViewerViewedDownloadConfirm, 0) != 0);
    }

    // The slide fills whichever of the two is open.
    void ShowProfile(bool isShown)
    {
        whoIsWho.Node.SetActive(isShown);
        characterSlide.UI?.SetActive(!isShown);
        if (isShown)
        {
            whoIsWho.ShowBackButton();
            whoIsWho.PlayForward();
        }
        else
            whoIsWho.PlayBackwards();
        // Called after the switch, because the slide has to fill the panel that is now open.
        characterSlide.UpdateUI();
    }

    /// <summary>
    /// Takes one layer off per press: the profile first, then the unit panel, whose Close also
    /// stores the choice, then the page. Only leaving the page has to wait for canClose.
    /// </summary>
    void OnBack()
    {
        if (whoIsWho.IsActive)
            ShowProfile(false);
        else if (galleryChoice.Node.ActiveSelf)
            galleryChoice.Close();
        else if (canClose)
            CloseView();
    }
}
