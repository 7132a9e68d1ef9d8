/*
 * Fills a scrolling list with the sounds of the tab chosen in the dialog and plays the picked row
 * on request. A tab change runs SelectCategory, which stops the sound, clears the pick and has
 * ShowRows rebuild the models; the character slider calls ShowRows directly. Cells read the shared
 * models and selectModel when they are set up, so a change to either has to be followed by a Setup
 * or Refresh of the scroll.
 */
namespace Pellox.Development;

/// <summary>
/// Plays the music, effects and voices that the game data names, so that they can be heard without reaching them in the game.
/// </summary>
public sealed class TestSoundLayer : ViewLayer
{
    const string RawSoundsPath = "Sounds/*";
    const float FadeSeconds = .5f;

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node characterRow = null!;
    public CommonSlider characterSlider = null!;
    public Text characterText = null!;
    public Text detailText = null!;

    CharacterData[] characters = [];
    ISoundModel[] models = [];
    ISoundModel? selectModel;
    SoundType category;

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Null when there are no characters, as the slider then stands at 0 over an empty array.
    /// </summary>
    CharacterData? Character => characters.ElementAtOrDefault(characterSlider.Value);

    protected override void InitializeOnce()
    {
        SoundManager.Current.StopAll(FadeSeconds);
        // OfType drops the voices that have no character.
        characters = [.. Tables.Voice.Select(voice => voice.Character).OfType<CharacterData>().Distinct()];
        // Both sides are typed as the interface, so == compares references: the mark needs the
        // very object that was picked.
        scroll.Fill<ChoiceCell>(
            cell => cell.Setup(models[cell.Index].Name, models[cell.Index] == selectModel, () => Pick(models[cell.Index])));
        characterSlider.Initialize(0, Math.Max(0, characters.Length - 1), 0, ShowRows);
        // Events whose second item is false are dropped. The first item is cast to SoundType, so
        // the tab numbers must match its values.
        dialog.OnTabChanged.Where(tab => tab.Item2).Subscribe(tab => SelectCategory((SoundType)tab.Item1)).AddTo(this);
        dialog.OnClickButton.AddListener(OnAnswer);
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce()
    {
        dialog.Open();
        SelectCategory(SoundType.Bgm);
        RoutineRunner.Run(Download(), this);
    }

    protected override void OnLayerExit() => SoundManager.Current.StopAll(FadeSeconds);

    IEnumerator Download()
    {
        BlockTouch();
        ComponentLocator.GetOrNull<CommonOverlayObjects>()?.SwitchIndicatorOnly(true);
        yield return Indexer.Download(RawSoundsPath, AssetType.RawAsset);
        ComponentLocator.GetOrNull<CommonOverlayObjects>()?.SwitchIndicatorOnly(false);
        UnblockTouch();
    }

    void SelectCategory(SoundType chosen)
    {
        SoundManager.Current.StopAll(FadeSeconds);
        category = chosen;
        characterRow.SetActive(category == SoundType.Voice);
        // Clears the pick before the rows it came from are replaced.
        Pick(null);
        ShowRows();
    }

    void ShowRows()
    {
        characterText.Value = $"{Character?.Id} {Character?.Name}";
        models = category switch
        {
            SoundType.Bgm => [.. Tables.SwitchBgm.Select(row => new BgmModel(row))],
            SoundType.Se => [.. Tables.SoundSe.Keys.Select(type => new SeModel(type))],
            _ => [.. Tables.Voice.Where(voice => voice.Character == Character).Select(voice => new VoiceModel(voice))],
        };
        scroll.Setup(models.Length);
        scroll.ScrollToTop();
    }

    void Pick(ISoundModel? model)
    {
        selectModel = model;
        detailText.Value = model?.Text ?? "";
        scroll.Refresh();
    }

    void OnAnswer(ButtonType answer)
    {
        // Back leaves by way of OnClosed; any other button stops the sound, and Normal1 then
        // starts the picked one, if there is one.
        if (answer == ButtonType.Back)
        {
            dialog.Close();
            return;
        }

        SoundManager.Current.StopAll(FadeSeconds);
        if (answer == ButtonType.Normal1)
            selectModel?.Play(SoundManager.Current);
    }
}
