/*
 * Runs the board's filter dialog, which joins a list of categories with two text fields for a
 * range of breed levels. The list and this layer work on one stored record, found by the view's
 * name. Typed levels stay in the fields until Apply writes them to the record as JSON and saves
 * the list. The answer is null unless Apply has run.
 */
using static Korvane.Town.Scout.BreedLevelFilterInfo;

namespace Korvane.Town.Scout;

/// <summary>The board's filter. The server does the filtering, so it counts nothing; and it has a range of Duet levels to type.</summary>
public sealed class TownScoutScoutBoardFilterDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonFilterList filterList = null!;
    public CommonTextField breedLevelLowerTextField = null!;
    public CommonTextField breedLevelUpperTextField = null!;
    public Node invalidValueObject = null!;

    FilterData record = null!;
    ListDialogExitProperties? answer;

    static SortFilterDataManager Records => ComponentLocator.Get<SortFilterDataManager>();

    /// <summary>
    /// The range counts only while something is chosen in the BreedLv category; without that, Apply
    /// stores an empty option.
    /// </summary>
    bool IsRangeInUse => ScoutBoardSortFilter.Chosen(record, ScoutBoardSortFilter.FilterType.BreedLv) is not [];
    int? Lower => int.TryParse(breedLevelLowerTextField.InputText, out var level) ? level : null;
    int? Upper => int.TryParse(breedLevelUpperTextField.InputText, out var level) ? level : null;

    protected override void OnLayerAppearOnce()
    {
        // Only a record that is stored is the same one for this sheet and for its list.
        Records.SaveFilterData(record = Records.GetFilterData(View!.Name));
        filterList.Initialize(View.Name);
        if (IsRangeInUse)
            ShowRange($"{Of(record).minLevel}", $"{Of(record).maxLevel}");
        invalidValueObject.IsConcealed = true;
        // A comparison with null is false, so an emptied field counts as invalid and gets Lowest
        // back. With 20 as the upper level, typing 30 here fails 30 <= 20, which resets this field
        // and shows the note.
        breedLevelLowerTextField.InputField.EditEnded.AddListener(
            () => Mend(isLowerValid: Lower >= 0 && Lower <= (Upper ?? Highest), true));
        breedLevelUpperTextField.InputField.EditEnded.AddListener(
            () => Mend(true, isUpperValid: Upper <= Highest && Upper >= (Lower ?? Lowest)));
        TownBroker.Current.Subscribe<CommonFilterUpdateFilterMessage>(_ =>
        {
            // Levels already typed are kept, and an empty field gets its limit.
            if (IsRangeInUse)
                ShowRange($"{Lower ?? Lowest}", $"{Upper ?? Highest}");
        }).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // The range in the record stays as it was until Apply.
            filterList.AllCategoryClear();
            ShowRange("", "");
        });
        dialog.OnAnswer(ButtonType.Normal2, Apply);
        dialog.OnClosed.AddListener(() =>
        {
            filterList.DropChanges();
            CloseView(answer);
        });
        dialog.Open();
    }

    void ShowRange(string lower, string upper)
    {
        breedLevelLowerTextField.InputField.Value = lower;
        breedLevelUpperTextField.InputField.Value = upper;
    }

    void Mend(bool isLowerValid, bool isUpperValid)
    {
        invalidValueObject.IsConcealed = isLowerValid && isUpperValid;
        // Only the field just edited can be reset, since each listener passes true for the other
        // one.
        ShowRange($"{(isLowerValid ? Lower ?? Lowest : Lowest)}", $"{(isUpperValid ? Upper ?? Highest : Highest)}");
    }

    // The range goes into the record only here, so that cancelling has nothing to undo.
    void Apply()
    {
        // Kept for the comparison below, so that a new range alone, say 1 to 6 after 1 to 5, also
        // sets IsChanged.
        var before = record.Optional;
        record.SetOption(IsRangeInUse
            ? RecordJson.Wire.Write(new BreedLevelFilterInfo { minLevel = Lower ?? Lowest, maxLevel = Upper ?? Highest }) : "");
        filterList.SaveFilterData();
        answer = new() { IsChanged = filterList.IsChanged || record.Optional != before };
        dialog.Close();
    }
}
