/*
 * Tests the password rule at its edges: seven mixed characters are too short, eight letters or
 * digits alone fail, and one underscore among letters suffices.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class TransferPasswordTests
{
    [Theory]
    [InlineData("abc_123", PasswordFlaw.TooShort)]
    [InlineData("HerringS", PasswordFlaw.LettersOnly)]
    [InlineData("12345678", PasswordFlaw.DigitsOnly)]
    [InlineData("herring_", PasswordFlaw.None)]
    [InlineData("!!!!????", PasswordFlaw.None)]
    public void NeedsEightCharactersThatAreNotAllLettersOrAllDigits(string password, PasswordFlaw flaw) =>
        Assert.Equal(flaw, TransferPassword.FlawOf(password));
}
