namespace zorva.framework.form;

/// <summary>Shows nothing. While it is on top, no other form is updated.</summary>
public class WaitForm() : ZvFormBase(FormStyles.Dialog);
