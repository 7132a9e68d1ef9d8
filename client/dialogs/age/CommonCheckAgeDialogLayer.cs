/*
 * Takes a year and a month, has them confirmed in a second dialog and registers the resulting date
 * with the server. Typing runs Validate, which switches the send button; OnClickSend pushes the
 * confirmation, and OnLayerResumeFrom receives its result and sends the request. The one answer
 * object is handed over when the dialog is opened and filled in later, so it must be changed
 * before the dialog closes.
 */
using System.Globalization;

namespace Korvane.Common;

/// <summary>Asks for the year and month of birth, from which the server works out how much may be spent.</summary>
public sealed class CommonCheckAgeDialogLayer : ViewLayer<CheckAgeProperties>
{
    const int FirstYear = 1900;

    public CommonUniqueDialog dialog = null!;
    public CommonTextField yearField = null!;
    public CommonTextField monthField = null!;
    public Node failedNote = null!;

    readonly PopCheckAgeProperties answer = [];
    /// <summary>
    /// Held from the push of the confirmation until this layer's resume animation has ended.
    /// </summary>
    Hold? backKey;

    bool IsFilled => yearField.InputText is not "" && monthField.InputText is not "";
    /// <summary>
    /// Worked out afresh at each read. "2001" and "4" give 1 April 2001; month "13", a year before
    /// 1900 or a month that begins after the server's today gives null.
    /// </summary>
    DateOnly? Birthdate => Parse(yearField.InputText, monthField.InputText, DateOnly.FromDateTime(ServerDateTime.Now.Date));

    /// <summary>The first day of that month; null unless somebody can have been born in it.</summary>
    public static DateOnly? Parse(string year, string month, DateOnly today) =>
        DateOnly.TryParseExact($"{year}-{month}", "yyyy-M", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
        && date.Year >= FirstYear && date <= today ? date : null;

    protected override void InitializeOnce()
    {
        if (Properties.IsFrontTop)
            this.RaiseToFrontTop();
        answer.ViewName = Properties.ViewName;
        foreach (var field in (CommonTextField[])[yearField, monthField])
        {
            field.InputField.ValueChanged.AddListener(() => Validate(isFinished: false));
            // While one field is still empty, leaving the other does not count as finished, so the
            // note stays away.
            field.InputField.EditEnded.AddListener(() => Validate(isFinished: IsFilled));
        }
        dialog.OnAnswer(ButtonType.Normal1, OnClickSend);
        this.OpenUntilClosed(dialog, answer);
        Validate(isFinished: false);
    }

    protected override void OnFinishResumeAnimation() => backKey?.Dispose();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Goes on only for the primary button of the confirmation that carries this view's name;
        // the date is read from the fields again.
        if (properties is not PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } agreed
            || agreed.ViewName != View!.Name || Birthdate is not { } date)
            return;
        // The day sent is 1, because Parse is given no day.
        this.Send(new BirthdateRegisterRequest { year = date.Year, month = date.Month, day = date.Day }, _ =>
        {
            this.ShowLocalizedToast("CommonCheckAgeDialogLayer-Toast");
            answer.IsResisted = true;
            dialog.Close();
        });
    }

    void Validate(bool isFinished)
    {
        failedNote.IsConcealed = !isFinished || Birthdate is not null;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, Birthdate is not null);
    }

    void OnClickSend()
    {
        // A press counts as finished even with an empty field, so that the note can appear.
        Validate(isFinished: true);
        if (Birthdate is not { } date)
            return;
        backKey = this.SuppressBackKey();
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = View!.Name,
            Title = LocalizationText.Get("CommonCheckAgeDialogLayer-04"),
            Message = LocalizationText.Format("CommonCheckAgeDialogLayer-05", date.Year, date.Month),
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            IsFrontTop = Properties.IsFrontTop,
            Icon = "calendar",
        });
    }
}
