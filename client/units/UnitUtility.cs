using Korvane.Common.Equipment;

namespace Korvane.Town.Member;

public static class UnitUtility
{
    /// <summary>Turns the refusal to take a unit out of a duel's cast into a question; other errors are left alone.</summary>
    /// <param name="okButtonAction">Sends the request again, confirmed.</param>
    public static void ErrorHandleForUnitInDeck(ErrorNameType errorNameType, Action okButtonAction)
    {
        if (errorNameType == ErrorNameType.KorvanePvpIncludePvpDeckError)
            PushConfirm("IncludePvpDeckMessage", okButtonAction);
        else if (errorNameType == ErrorNameType.KorvanePvpExIncludePvpExDeckError)
            PushConfirm("IncludePvpExDeckMessage", okButtonAction);
    }

    public static void PushConfirm(string messageLocalization, Action okButtonAction)
    {
        var question = Question("IncludePvpDeck", "ConfirmChanges", messageLocalization);
        question.PrimaryButtonAction = okButtonAction;
        ComponentLocator.Get<ViewDirector>().Push("CommonDialog", question);
    }

    /// <summary>Cancel or OK, for the generic dialog.</summary>
    public static CommonDialogProperties Question(string tag, string titleKey, string messageKey, string yesKey = "dialog_button_ok") =>
        Questions.Of(tag, titleKey, messageKey, yesKey, icon: "units");

    /// <summary>Whether a layout's date has come. What is no date never does.</summary>
    public static bool HasBegun(string startAt) => ServerDateTime.IsValidStartAtNotDefault(ServerDateTime.ParseOrDefault(startAt));
}
