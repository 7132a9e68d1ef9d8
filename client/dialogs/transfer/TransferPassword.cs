namespace Pellox.Common;

public enum PasswordFlaw { None, TooShort, LettersOnly, DigitsOnly }

/// <summary>One rule for setting a password and for entering it, so that none is set that could not be entered.</summary>
public static class TransferPassword
{
    public const int MinWordCount = 8;

    public static PasswordFlaw FlawOf(string password) =>
        password.Length < MinWordCount ? PasswordFlaw.TooShort
        : password.All(char.IsAsciiLetter) ? PasswordFlaw.LettersOnly
        : password.All(char.IsAsciiDigit) ? PasswordFlaw.DigitsOnly
        : PasswordFlaw.None;
}
