namespace Korvane.Common.Equipment;

/// <summary>What is asked before a prop is given up.</summary>
public static class KeptSafeQuestion
{
    /// <summary>Goes on at once, unless one of the pieces is kept safe.</summary>
    public static void AskIfKeptSafe(this Component owner, IEnumerable<EquipmentEquipment> pieces, Action onYes)
    {
        if (pieces.FirstOrDefault(piece => piece.IsLocked) is not { } safe)
        {
            onYes();
            return;
        }
        var question = Questions.Of("KeptSafeConfirm", "props.safe.title", "props.safe.question", "DialogButtonCarryOut", "lock");
        question.Message = LocalizationText.Format("props.safe.question", safe.EquipmentData?.Name);
        owner.Ask(question, onYes);
    }
}
