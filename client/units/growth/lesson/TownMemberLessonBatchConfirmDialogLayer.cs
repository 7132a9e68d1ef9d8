/*
 * Puts the batch question and hands the answer back to the lesson dialog as
 * PopLessonBatchConfirmProperties. That dialog reads IsSkippedToday first, and runs the batch
 * without opening this view when it is true.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>Asks before many lesson items are used at once, unless the player has had enough of that for today.</summary>
public sealed class TownMemberLessonBatchConfirmDialogLayer : ViewLayer<LessonBatchConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;
    public CommonPushButton skipTodayCheck = null!;

    public static bool IsSkippedToday => Settings.GetString(SkipKey) != "";

    /// <summary>
    /// The key contains the player's world id, so the choice is kept for each world apart.
    /// </summary>
    static string SkipKey =>
        string.Format(PlayerPrefsKeys.SkipLessonBatchConfirmToday, EntityRepository.Get<PlayerEntity>().Player.world_id);

    protected override void OnLayerAppearOnce()
    {
        // Repeats which batch was asked for, so the lesson dialog can run it from the answer
        // alone.
        var answer = new PopLessonBatchConfirmProperties { IsOneLevelUp = Properties.IsOneLevelUp };
        messageText.SetLocalizationKey($"TownMemberLessonBatchConfirmDialogLayer-{(Properties.IsOneLevelUp ? "02" : "05")}");
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Stored only along with a yes: ticking the box and then closing the dialog otherwise
            // saves nothing.
            if (skipTodayCheck.IsOn)
            {
                Settings.SetString(SkipKey, ServerDateTime.Now.ToISOString());
                Settings.Save();
            }
            answer.IsExecution = true;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
